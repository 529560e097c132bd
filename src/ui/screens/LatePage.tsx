import { LoadingState } from '@talkvane/components';
import { corner, pageColumn, space } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { ThemedContainer } from '../look/ThemedContainer';
import { SkeletonBar } from '../SkeletonBar';

/** Stands in for a page that is late: its title and blocks, where they will be. */
export const LatePage = () => (
  <ThemedContainer safeArea edges={['top', 'right', 'bottom', 'left']}>
    <LoadingState isPage>
      <View style={styles.page}>
        <SkeletonBar width="45%" height={30} />
        {[96, 180, 180].map((height, index) => (
          <SkeletonBar key={index} height={height} radius={corner.card} />
        ))}
      </View>
    </LoadingState>
  </ThemedContainer>
);

const styles = StyleSheet.create({
  page: { ...pageColumn, padding: space.m, gap: space.l },
});
