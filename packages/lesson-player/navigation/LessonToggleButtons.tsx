import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useLessonContext } from '../provider';
import { NavbarIconButton, type NavbarIconButtonProps } from './NavbarIconButton';

/** The buttons that toggle the lesson index and the translation. */
export const LessonToggleButtons = memo(function LessonToggleButtons({
  titlePlacement,
}: Pick<NavbarIconButtonProps, 'titlePlacement'>) {
  const { t } = useTranslation();
  const lesson = useLessonContext();
  /** With `titlePlacement`, the button's text is visible. Otherwise, only screen readers read it. */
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
