import constate from 'constate';
import { useMemo, useState } from 'react';

const useSettings = () => {
  /** Whether activities show the links to ask a teacher and to report a problem. */
  const [isFooterVisible, setFooterVisibility] = useState(true);
  return useMemo(() => ({ isFooterVisible, setFooterVisibility }), [isFooterVisible]);
};

export const [LessonSettingsProvider, useLessonSettings] = constate(useSettings);
