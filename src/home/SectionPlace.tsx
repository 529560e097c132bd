import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { HomeSectionProps, HomeSectionType } from './section-type';

export type SectionPlaceProps = Pick<HomeSectionProps, 'updateSectionY'> & {
  section: HomeSectionType;
  children: ReactNode;
};

/** The outer view of a section that can be scrolled to; tells where it lies. */
export const SectionPlace = ({ section, updateSectionY, children }: SectionPlaceProps) => (
  <View onLayout={({ nativeEvent }) => updateSectionY(nativeEvent.layout.y, section)}>
    {children}
  </View>
);
