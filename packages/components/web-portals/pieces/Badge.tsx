import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { rgba, useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { Icon } from '../../icons/Icon';

type BadgeProps = {
  text?: string;
  color: string;
  value?: string | number;
  /** Shows a check mark instead of the value. */
  check?: boolean;
  fontSize?: number;
};

/** A small label on a light tint of its color. */
export const Badge = ({ text, color, value, check, fontSize = 12 }: BadgeProps) => {
  const theme = useStyledTheme();
  const renderMark = () => {
    if (check) return <Icon name="check" color={color} size={fontSize * 0.9} />;
    if (value) {
      return (
        <InterText color={color} fontType="bold" fontSize={fontSize + 2} style={styles.value}>
          {value}
        </InterText>
      );
    }
    const size = fontSize / 2;
    return (
      <View style={{ width: size, height: size, borderRadius: size, backgroundColor: color }} />
    );
  };
  return (
    <View style={[styles.badge, { backgroundColor: rgba(color, 0.1) }]}>
      {renderMark()}
      <InterText
        color={theme.color.black}
        fontType="medium"
        fontSize={fontSize}
        lineHeight={fontSize + 4}
        style={styles.label}
      >
        {text}
      </InterText>
    </View>
  );
};

export default memo(Badge);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 2,
  },
  value: { marginRight: 3 },
  label: { marginLeft: 4 },
});
