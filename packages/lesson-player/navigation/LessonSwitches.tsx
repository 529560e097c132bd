import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useLessonContext } from '../provider';
import { NavbarIconButton, type NavbarIconButtonProps } from './NavbarIconButton';

/** The buttons for the lesson index and for the translation. */
export const LessonSwitches = memo(function LessonSwitches({
  titlePlacement,
}: Pick<NavbarIconButtonProps, 'titlePlacement'>) {
  const { t } = useTranslation();
  const lesson = useLessonContext();
  /** Shows the text as a title if there is a place for it. Screen readers get it in any case. */
  const titleProps = (text: string) =>
    titlePlacement ? { title: text, titlePlacement } : { accessibilityLabel: text };
  return (
    <>
      <NavbarIconButton
        icon="list-alt"
        active={lesson.indexVisible}
        onPress={lesson.toggleIndexVisibility}
        {...titleProps(t('nav.activities'))}
      />
      {lesson.showTranslationButton && (
        <NavbarIconButton
          icon="language"
          active={lesson.translationActive}
          disabled={!lesson.isTranslationButtonEnabled}
          onPress={lesson.toggleTranslation}
          {...titleProps(t('nav.translation'))}
        />
      )}
    </>
  );
});
