import { LoadingState } from '@talkvane/components';
import { corner, pageColumn, space } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { ThemedContainer } from '../look/ThemedContainer';
import { SkeletonBar } from '../SkeletonBar';

type Props = {
  /** Of a form: how many fields it has. */
  fields?: number;
};

/** Stands in for a page that is late: its title and blocks, or its fields, where they will be. */
export const LatePage = ({ fields }: Props) => (
  <ThemedContainer safeArea edges={['top', 'right', 'bottom', 'left']}>
    <LoadingState isPage>
      {fields ? (
        <View style={styles.form}>
          {Array.from({ length: fields }, (_, index) => (
            <SkeletonBar key={index} height={58} />
          ))}
        </View>
      ) : (
        <View style={styles.page}>
          <SkeletonBar width="45%" height={30} />
          {[96, 180, 180].map((height, index) => (
            <SkeletonBar key={index} height={height} radius={corner.card} />
          ))}
        </View>
      )}
    </LoadingState>
  </ThemedContainer>
);

const styles = StyleSheet.create({
  page: { ...pageColumn, padding: space.m, gap: space.l },
  form: { ...pageColumn, padding: space.m, paddingTop: space.m + 4, gap: space.m + 4 },
});
