import { centeredText } from '@talkvane/themes';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { useColors, type ColorName } from '../provider';
import { TranslatableText2 } from './TranslatableText2';
import { useDevice } from './useDevice';

/** The instructions at the top of a template activity. */
export const LessonInstructions = ({
  children,
  translation,
  style,
  type = 'onPrimary',
}: {
  children?: string;
  translation?: string;
  style?: StyleProp<TextStyle>;
  type?: ColorName;
}) => {
  const colors = useColors();
  const { isDesktop } = useDevice();
  const isOnPrimary = type === 'onPrimary';
  return (
    <TranslatableText2
      translation={translation}
      type={type}
      fontSize={18}
      fontWeightStyle="bold"
      skeletonBackgroundColor={isOnPrimary ? colors.primaryOpacity : colors.offWhite}
      skeletonGradientColor={isOnPrimary ? colors.primaryLight : colors.borderColor}
      skeletonStyle={{ width: isDesktop ? '60%' : '80%' }}
      style={[styles.text, style]}
    >
      {children}
    </TranslatableText2>
  );
};

const styles = StyleSheet.create({ text: centeredText });
