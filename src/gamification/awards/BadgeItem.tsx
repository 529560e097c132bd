import { space } from '@talkvane/themes';
import { Image, StyleSheet, View } from 'react-native';
import { useConfigContext } from '../../config';
import { Colors } from '../../ui';
import { PrismicRichText, PrismicSkeleton, useBadgeDescription } from '../badge-texts';
import { getGameImageUrl, type GamificationActivityType } from '../game';

/** A badge with the reason why the student earned it. */
export const BadgeItem = ({ uuid, type }: { uuid: string; type: GamificationActivityType }) => {
  const { s3RootBucket } = useConfigContext().config;
  const [{ description }, loading] = useBadgeDescription(uuid, type, true);
  const text = description?.data;
  return (
    <View style={styles.item}>
      <Image
        source={{ uri: getGameImageUrl(s3RootBucket, 'badges/highres', uuid) }}
        style={styles.image}
        aria-hidden
      />
      <View style={styles.box}>
        {text ? (
          <PrismicRichText render={text.facts ?? text.message} textAlign="center" />
        ) : (
          <PrismicSkeleton visible={loading} type={type} />
        )}
      </View>
    </View>
  );
};

const SIZE = 160;

const styles = StyleSheet.create({
  item: { width: '100%', maxWidth: 420, alignSelf: 'center', marginTop: space.l },
  image: { width: SIZE, height: SIZE, alignSelf: 'center', zIndex: 1 },
  box: {
    minHeight: SIZE,
    marginTop: -SIZE / 2,
    paddingTop: SIZE / 2 + space.s,
    paddingBottom: space.m,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 8,
    backgroundColor: Colors.background,
  },
});
