import { useCallback, useState, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { useProfileContext } from '../session';
import { HomeSectionType } from './section-type';

/** Where the sections lie, and the way to them. */
export const useHomeScroll = (scrollView: RefObject<ScrollView | null>) => {
  const { hasLiveClassAccess } = useProfileContext().profile;
  const [positions, setPositions] = useState<Record<string, number | undefined>>({});

  const updateSectionY = useCallback(
    (y: number | undefined, section: string) =>
      setPositions((known) => (known[section] === y ? known : { ...known, [section]: y })),
    [],
  );
  const scrollToSection = useCallback(
    (section: string) => {
      const y = positions[section];
      if (y !== undefined) scrollView.current?.scrollTo({ x: 0, y, animated: true });
    },
    [positions, scrollView],
  );
  const onInactiveTicketActionPress = useCallback(
    () => scrollToSection(hasLiveClassAccess ? HomeSectionType.LIVECLASS : HomeSectionType.LESSON),
    [scrollToSection, hasLiveClassAccess],
  );
  return { scrollToSection, updateSectionY, onInactiveTicketActionPress };
};
