import { LoadingState } from '@talkvane/components';
import { corner, pageColumn, space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonBar, ThemedContainer } from '../../ui';

export const LateSlide = () => (
  <LoadingState isPage>
    <View style={styles.slide}>
      <SkeletonBar height={10} radius={corner.chip} />
      <SkeletonBar height={240} radius={corner.field} />
      <SkeletonBar height={22} />
      <SkeletonBar height={22} />
      <SkeletonBar width="60%" height={22} />
    </View>
  </LoadingState>
);

/** The player's shape while the slides are on their way; `wayOut` stands where its header has it. */
export const LateLesson = ({ wayOut }: { wayOut: ReactNode }) => (
  <ThemedContainer safeArea edges={['top', 'right', 'bottom', 'left']}>
    <View style={styles.header}>{wayOut}</View>
    <LateSlide />
  </ThemedContainer>
);

const styles = StyleSheet.create({
  header: { height: 50, alignItems: 'flex-start', justifyContent: 'center' },
  slide: { ...pageColumn, padding: space.m, gap: space.m },
});
