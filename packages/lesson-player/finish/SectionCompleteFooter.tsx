import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from 'react-i18next';
import { ActivityFooter, Button, isBigScreen } from '../pieces';
import { useColors } from '../provider';
import { FinishLessonAction, NextLessonButtonType, useActivityContext } from '../state';

const SecondaryButton = ({ textStyle, ...props }: ComponentProps<typeof Button>) => {
  const colors = useColors();
  return (
    <Button
      backgroundColor={colors.onPrimary}
      textStyle={[{ color: colors.gray }, textStyle]}
      {...props}
    />
  );
};

/** The button "Next unit" has the action `NEXT_LESSON`, because it opens the first lesson of that unit. */
const extraButtons = {
  [NextLessonButtonType.NEXT_LESSON]: {
    iconRight: 'arrow-right',
    label: 'sectionComplete.nextLesson',
    action: FinishLessonAction.NEXT_LESSON,
  },
  [NextLessonButtonType.NEXT_UNIT]: {
    iconRight: 'arrow-right',
    label: 'sectionComplete.nextUnit',
    action: FinishLessonAction.NEXT_LESSON,
  },
  [NextLessonButtonType.UNIT_INDEX]: {
    iconLeft: 'list',
    label: 'lp.unitIndex.pageTitle',
    action: FinishLessonAction.UNIT_INDEX,
  },
};

const LOW_WINDOW_HEIGHT = 500;

/** The buttons at the end of a finished lesson. */
export const SectionCompleteFooter = ({
  extraButtonType,
}: {
  extraButtonType?: NextLessonButtonType;
}) => {
  const { t } = useTranslation();
  const { finishLesson } = useActivityContext();
  const { height } = useWindowDimensions();
  const size = isBigScreen() ? styles.bigButton : styles.button;
  const { label, action, ...icons } = (extraButtonType && extraButtons[extraButtonType]) ?? {};

  return (
    <ActivityFooter style={height < LOW_WINDOW_HEIGHT && styles.low}>
      <ActivityFooter.ButtonContainer style={styles.buttons}>
        <SecondaryButton
          iconLeft="home"
          containerStyle={size}
          onPress={() => finishLesson(FinishLessonAction.MORE_LESSONS)}
        >
          {t('sectionComplete.moreLessons')}
        </SecondaryButton>
        {label && (
          <Button {...icons} containerStyle={size} onPress={() => finishLesson(action)}>
            {t(label)}
          </Button>
        )}
      </ActivityFooter.ButtonContainer>
    </ActivityFooter>
  );
};

const styles = StyleSheet.create({
  /** Saves height on phones in landscape. */
  low: { paddingVertical: 0 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  button: { width: 220, marginBottom: 10 },
  bigButton: { width: 300, marginHorizontal: 20, marginTop: 10, marginBottom: 10 },
});
