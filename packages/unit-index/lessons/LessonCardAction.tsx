import { VTButton, VTText } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isBlocked, lessonVariants } from './lesson-variants';
import type { LessonCardState } from './lesson-state';

type PartProps = { state: LessonCardState; part?: string; style?: StyleProp<ViewStyle> };

export const LessonCardPart = ({ state, part, style }: PartProps) => {
  const { color } = useStyledTheme();
  if (!part) return null;
  return (
    <View style={[styles.tag, { backgroundColor: color[lessonVariants[state].tag] }, style]}>
      <VTText fontSize={12} numberOfLines={1}>
        {part.toUpperCase()}
      </VTText>
    </View>
  );
};

type ButtonProps = { state: LessonCardState; onButtonPress?: () => void };

const LessonCardButton = ({ state, onButtonPress }: ButtonProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { button, buttonColor } = lessonVariants[state];
  if (!button) return null;
  const isDisabled = isBlocked(state);
  return (
    <VTButton
      color={isDisabled || !buttonColor ? undefined : color[buttonColor]}
      disabled={isDisabled}
      onPress={onButtonPress}
      style={styles.button}
    >
      {t(button)}
    </VTButton>
  );
};

type Props = ButtonProps & { part?: string; showButton: boolean };

export const LessonCardAction = ({ state, part, showButton, onButtonPress }: Props) =>
  showButton ? (
    <LessonCardButton state={state} onButtonPress={onButtonPress} />
  ) : (
    <LessonCardPart state={state} part={part} />
  );

const styles = StyleSheet.create({
  /** Keeps the row's height the same with and without the button. */
  button: { marginVertical: -2 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 2 },
});
