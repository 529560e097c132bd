import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useLessonContext } from '../provider';
import { NavbarIconButton, type NavbarIconButtonProps } from './NavbarIconButton';

/** Opens the lesson index, and turns the lesson's texts into the student's language and back. */
export const LessonSwitches = memo(function LessonSwitches({
  titlePlacement,
}: Pick<NavbarIconButtonProps, 'titlePlacement'>) {
  const { t } = useTranslation();
  const lesson = useLessonContext();
  /** A title is shown where it has a place, and read out in any case. */
  const named = (text: string) =>
    titlePlacement ? { title: text, titlePlacement } : { accessibilityLabel: text };
  return (
    <>
      <NavbarIconButton
        icon="list-alt"
        active={lesson.indexVisible}
        onPress={lesson.toggleIndexVisibility}
        {...named(t('nav.activities'))}
      />
      {lesson.showTranslationButton && (
        <NavbarIconButton
          icon="language"
          active={lesson.translationActive}
          disabled={!lesson.isTranslationButtonEnabled}
          onPress={lesson.toggleTranslation}
          {...named(t('nav.translation'))}
        />
      )}
    </>
  );
});
