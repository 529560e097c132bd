import type { ReactNode } from 'react';
import { View } from 'react-native';

export type MeasuredSectionProps = {
  section: string;
  updateSectionY: (y: number, section: string) => void;
  children: ReactNode;
};

/** Wraps a section that can be scrolled to, and reports its position. */
export const MeasuredSection = ({ section, updateSectionY, children }: MeasuredSectionProps) => (
  <View onLayout={({ nativeEvent }) => updateSectionY(nativeEvent.layout.y, section)}>
    {children}
  </View>
);
