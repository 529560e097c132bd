import { LoadingState } from '@talkvane/components';
import { pageColumn, radii, space } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { ThemedContainer } from '../look/ThemedContainer';
import { SkeletonBar } from '../SkeletonBar';

/** A skeleton with a title and blocks, shown while a page loads. */
export const PageSkeleton = () => (
  <ThemedContainer safeArea edges={['top', 'right', 'bottom', 'left']}>
    <LoadingState isPage>
      <View style={styles.page}>
        <SkeletonBar width="45%" height={30} />
        {[96, 180, 180].map((height, index) => (
          <SkeletonBar key={index} height={height} radius={radii.card} />
        ))}
      </View>
    </LoadingState>
  </ThemedContainer>
);

const styles = StyleSheet.create({
  page: { ...pageColumn, padding: space.m, gap: space.l },
});
