import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useAnimatedTo, radii, shadow, space } from '@talkvane/themes';
import { BodyText, Colors, FontAwesomePro } from '../../ui';

const SLIDE_MS = 300;

/** A button that slides in from above when the school has notifications that the list doesn't show. */
export const NeedsUpdateAlert = ({
  visible,
  onPress,
}: {
  visible: boolean;
  onPress: () => void;
}) => {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(visible);
  if (visible && !isShown) setIsShown(true);
  const progress = useAnimatedTo(visible ? 1 : 0, { from: 0, duration: SLIDE_MS }, (value) =>
    setIsShown(!!value),
  );

  if (!isShown) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] });
  return (
    <View style={styles.layer}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Pressable accessibilityRole="button" onPress={onPress} style={styles.pill}>
          <FontAwesomePro name="arrowUp" size={14} color={Colors.onPrimary} />
          <BodyText size="small" color={Colors.onPrimary} bold>
            {t('notifications.updateList')}
          </BodyText>
        </Pressable>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    marginTop: space.xs,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    borderRadius: radii.pill,
    backgroundColor: Colors.primary,
    ...shadow.raised,
  },
});
