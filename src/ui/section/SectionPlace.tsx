import type { ReactNode } from 'react';
import { View } from 'react-native';

export type SectionPlaceProps = {
  section: string;
  updateSectionY: (y: number, section: string) => void;
  children: ReactNode;
};

/** The outer view of a section that can be scrolled to; tells where it lies. */
export const SectionPlace = ({ section, updateSectionY, children }: SectionPlaceProps) => (
  <View onLayout={({ nativeEvent }) => updateSectionY(nativeEvent.layout.y, section)}>
    {children}
  </View>
);
