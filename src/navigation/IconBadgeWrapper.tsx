import { BodyText } from '@talkvane/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../ui';

/** An icon with a count on its corner. A count of 0 is hidden. */
export const IconBadgeWrapper = ({
  children,
  count = 0,
}: {
  children: ReactNode;
  count?: number;
}) => (
  <View>
    {children}
    {count !== 0 && (
      <View style={styles.badge}>
        <BodyText size="badge" color={Colors.onPrimary} maxFontSizeMultiplier={1}>
          {count}
        </BodyText>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -3,
    right: -6,
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.demotedRed,
  },
});
