import { memo } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { Language } from '@talkvane/shared-types';
import { rgba, useStyledTheme } from '@talkvane/themes';
import { Skeleton } from '../../pieces/Skeleton';
import { InterText } from '../../pieces/InterText';
import { addThousandSeparator } from './thousands';

export type StatsCardProps = {
  num?: number;
  description?: string;
  /** Puts the number and the description side by side. */
  isSmall?: boolean;
  fontSize?: number;
  color?: ColorValue;
  language?: Language;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A large number with a description of what it counts. */
export const StatsCard = memo(function StatsCard({
  num = 0,
  description,
  isSmall = false,
  fontSize,
  color,
  language = Language.EN,
  isLoading,
  style,
}: StatsCardProps) {
  const theme = useStyledTheme();
  return (
    <View
      style={[
        styles.card,
        isSmall ? styles.small : styles.tall,
        {
          backgroundColor: theme.color.lightPrimary,
          boxShadow: `0 1px 1px ${rgba(theme.color.black, 0.1)}`,
        },
        isLoading && { padding: 0 },
        style,
      ]}
    >
      {isLoading ? (
        <Skeleton height={isSmall ? 78 : 124} />
      ) : (
        <>
          <InterText
            fontType="bold"
            fontSize={fontSize || (isSmall ? 24 : 40)}
            color={color ?? theme.color.primary}
            style={isSmall && { marginRight: 4 }}
          >
            {addThousandSeparator(num, language)}
          </InterText>
          <InterText fontSize={16} color={theme.color.text}>
            {description}
          </InterText>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 7,
  },
  small: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  tall: { justifyContent: 'center', padding: 20 },
});
