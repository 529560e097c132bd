import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { BodyText, Colors, Heading, SkeletonBar } from '../../ui';

type Props = { badgeSrc: ImageSourcePropType; title: string; description: string };

/** Shown instead of a row for which the student has no badges yet. */
export const EmptyBadge = ({ badgeSrc, title, description }: Props) => (
  <View style={styles.box}>
    <Image source={badgeSrc} style={styles.image} aria-hidden />
    <Heading level="section" color={Colors.primary} centered>
      {title}
    </Heading>
    <BodyText color={Colors.onBackgroundAlt} centered style={styles.text}>
      {description}
    </BodyText>
  </View>
);

export const EmptyBadgeSkeleton = () => (
  <View aria-busy style={[styles.box, styles.bars]}>
    <Svg width={55} height={55} viewBox="0 0 605 587" style={styles.hexagon}>
      <Path
        d="M302.5 0L605 107.37V479.63L302.5 587L0 479.63V107.37z"
        fill={Colors.loadingSkeleton}
      />
    </Svg>
    <SkeletonBar width={200} height={20} radius={4} />
    <SkeletonBar width={150} height={20} radius={4} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 'auto',
    alignItems: 'center',
    marginTop: 45,
    marginHorizontal: 15,
    padding: 20,
    paddingTop: 52,
    borderWidth: 1,
    borderBottomWidth: 3,
    borderRadius: 6,
    borderColor: Colors.separatorOnBackground,
    backgroundColor: Colors.background,
  },
  image: { position: 'absolute', top: -30, width: 74, height: 74 },
  text: { marginTop: 5 },
  bars: { gap: 15 },
  hexagon: { position: 'absolute', top: -28 },
});
