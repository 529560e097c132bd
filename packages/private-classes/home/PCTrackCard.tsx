import { BodyText, ProgressBar, VTTag } from '@talkvane/components';
import { hoverEffects, radii, shadow, space, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { IMAGE_ASPECT_RATIO } from '../banner-frame';
import { TrackTag } from '../TrackTag';

type Props = {
  levelTag: string;
  image: string;
  title: string;
  lessonCount: number;
  completedLessons?: number;
  recommended: boolean;
  comingSoon: boolean;
  enrolled: boolean;
  cardWidth: number;
  cardGap: number;
  onPress: () => void;
};

export const PCTrackCard = ({
  levelTag,
  image,
  title,
  lessonCount,
  completedLessons = 0,
  recommended,
  comingSoon,
  enrolled,
  cardWidth,
  cardGap,
  onPress,
}: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const hasStarted = enrolled || completedLessons !== 0;
  return (
    <Pressable
      {...(!comingSoon && hoverEffects.card)}
      accessibilityRole="button"
      unstable_pressDelay={50}
      disabled={comingSoon}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { width: cardWidth, marginRight: cardGap, backgroundColor: color.background },
        pressed && styles.pressed,
      ]}
    >
      <View style={[styles.background, { backgroundColor: color.lightPrimary }]}>
        <Image
          aria-hidden
          source={{ uri: image }}
          style={[styles.image, comingSoon && styles.faint]}
        />
      </View>
      <View style={styles.status}>
        <TrackTag comingSoon={comingSoon} enrolled={enrolled} recommended={recommended} />
      </View>
      <View style={styles.body}>
        {!!levelTag && (
          <VTTag type="primaryLight" style={styles.level}>
            {levelTag}
          </VTTag>
        )}
        <BodyText size="row">{title}</BodyText>
        {!comingSoon && (
          <View style={styles.foot}>
            <BodyText size="small" color={color.dark3}>
              {`${hasStarted ? `${completedLessons} / ` : ''}${lessonCount} ${t('progress.classes')}`}
            </BodyText>
            {hasStarted && (
              <ProgressBar
                percentage={lessonCount && completedLessons / lessonCount}
                showPopup={false}
              />
            )}
          </View>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: radii.card, ...shadow.card },
  pressed: { opacity: 0.8 },
  background: {
    borderTopLeftRadius: radii.card,
    borderTopRightRadius: radii.card,
    overflow: 'hidden',
  },
  image: { width: '100%', aspectRatio: IMAGE_ASPECT_RATIO },
  faint: { opacity: 0.4 },
  status: { position: 'absolute', top: space.s, left: space.s },
  body: { flex: 1, padding: space.m, gap: space.s },
  level: { alignSelf: 'flex-start' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space.s, marginTop: 'auto' },
});
