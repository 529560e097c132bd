import constate from 'constate';
import { useCallback, useMemo, useState } from 'react';
import { useShallowMemo } from '@talkvane/utils';
import { Colors, type ColorsType } from './colors';
import type { LessonPlayerConfig } from './config';
import { Fonts, type FontsType } from './fonts';
import { listenToEvent, logEvent } from './lesson-events';

export type PlayerContextProps = {
  config: LessonPlayerConfig;
  colors?: Partial<ColorsType>;
  /** Overrides single font styles, such as `primary.bold`. Each one replaces the default style completely. */
  fonts?: { [Family in keyof FontsType]?: Partial<FontsType[Family]> };
};

const useToggle = () => {
  const [isOn, setOn] = useState(false);
  const toggle = useCallback(() => setOn((on) => !on), []);
  const turnOff = useCallback(() => setOn(false), []);
  return { isOn, toggle, turnOff };
};

const usePlayerContext = ({ config, colors, fonts }: PlayerContextProps) => {
  const index = useToggle();
  const translation = useToggle();

  return {
    lesson: useShallowMemo({
      indexVisible: index.isOn,
      toggleIndexVisibility: index.toggle,
      hideIndex: index.turnOff,
      // No translation while the translation button is hidden, because the student couldn't turn it off.
      translationActive: translation.isOn && config.showTranslationButton !== false,
      toggleTranslation: translation.toggle,
      logEvent,
      listenToEvent,
      isTranslationButtonEnabled: !!config.isTranslationButtonEnabled,
      showTranslationButton: !!config.showTranslationButton,
      environment: config.environment,
      centrosModeEnabled: !!config.centrosModeEnabled,
      referralMessageElligible: !!config.referralMessageElligible,
      referralBonusAmount: config.referralBonusAmount,
    }),
    colors: useMemo((): ColorsType => ({ ...Colors, ...colors }), [colors]),
    fonts: useMemo(
      (): FontsType => ({
        primary: { ...Fonts.primary, ...fonts?.primary },
        secondary: { ...Fonts.secondary, ...fonts?.secondary },
      }),
      [fonts],
    ),
    sound: useShallowMemo({ areSoundEffectsEnabled: config.areSoundEffectsEnabled ?? true }),
    positionIndicator: useShallowMemo(useState(0)),
    studentInfo: config.studentInfo,
  };
};

export const [
  PlayerContexts,
  useLessonContext,
  useColors,
  useFont,
  useSoundPreferences,
  usePositionIndicator,
  useStudentInfo,
] = constate(
  usePlayerContext,
  (value) => value.lesson,
  (value) => value.colors,
  (value) => value.fonts,
  (value) => value.sound,
  (value) => value.positionIndicator,
  (value) => value.studentInfo,
);
