import { LoadingState, Skeleton, type SkeletonProps } from '@talkvane/components';
import { corner, pageColumn, SizeBreakpoint, space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors, SkeletonBar, ThemedContainer } from '../../ui';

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

const Block = (props: SkeletonProps) => (
  <Skeleton
    {...props}
    backgroundColor={Colors.backgroundVtBlue20}
    gradientColor={Colors.primaryMedium}
    sweepMs={1200}
  />
);

/**
 * The player's shape and grounds while the slides are on their way; `wayOut` stands where its header
 * has it.
 */
export const LateLesson = ({ wayOut }: { wayOut: ReactNode }) => {
  const { width, height } = useWindowDimensions();
  const isWide = width > SizeBreakpoint.MD;
  return (
    <ThemedContainer safeArea edges={['top', 'right', 'bottom', 'left']}>
      {!!wayOut && (
        <View style={[styles.header, isWide && styles.wideHeader]}>
          {wayOut}
          <SkeletonBar width={120} height={14} />
        </View>
      )}
      {!isWide && (
        <View style={styles.progress}>
          <SkeletonBar height={6} />
        </View>
      )}
      <View style={styles.ground}>
        <LoadingState isPage>
          <View style={isWide && styles.halves}>
            <Block
              width={isWide ? '50%' : '100%'}
              height={isWide ? height : 0.8 * width}
              style={!isWide && styles.picture}
            />
            <View style={styles.words}>
              <Block />
              <Block />
              <Block width="60%" />
            </View>
          </View>
        </LoadingState>
      </View>
    </ThemedContainer>
  );
};

const line = { borderBottomWidth: 1, borderBottomColor: Colors.separatorOnBackground };

const styles = StyleSheet.create({
  header: { ...line, height: 56, flexDirection: 'row', alignItems: 'center', gap: space.m },
  wideHeader: { height: 82, paddingHorizontal: '7.5%' },
  progress: { ...line, height: 45, justifyContent: 'center', paddingHorizontal: 45 },
  ground: { flex: 1, overflow: 'hidden', backgroundColor: Colors.primaryLight },
  halves: { flexDirection: 'row' },
  /** Below the line that says what to do. */
  picture: { marginTop: 50 },
  words: { flex: 1, padding: space.l, gap: space.m },
  slide: { ...pageColumn, padding: space.m, gap: space.m },
});
