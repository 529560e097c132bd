import constate from 'constate';
import { useMemo, useState } from 'react';

const useSettings = () => {
  /** Whether activities show the links to a teacher and to the problem report. */
  const [isFooterVisible, setFooterVisibility] = useState(true);
  return useMemo(() => ({ isFooterVisible, setFooterVisibility }), [isFooterVisible]);
};

export const [LessonSettingsProvider, useLessonSettings] = constate(useSettings);
