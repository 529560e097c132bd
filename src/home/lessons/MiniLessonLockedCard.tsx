import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { getCourseTitleParts } from '../../lessons/course-lesson';
import { BodyText, Colors, FontAwesomeProSolid, useColors } from '../../ui';
import { CardPicture, CardTexts, StatusLabel } from '../../ui/carousel/CardFace';
import CardFlip from './CardFlip';
import type { MiniLessonCardProps } from './MiniLessonCard';

const BACK_MS = 10_000;

/** A lesson whose turn hasn't come; its back says so. */
export default function MiniLessonLockedCard({
  title,
  description,
  image,
  cardWidth,
  cardMarginHorizontal,
  imageRatio = 1,
  isInProgress = false,
  isComplete = false,
}: MiniLessonCardProps) {
  const { t } = useTranslation();
  const colors = useColors();
  const width = cardWidth - 2 * cardMarginHorizontal;
  const height = width * imageRatio;
  const ground = { backgroundColor: colors.background };
  const [name] = getCourseTitleParts(title);

  const front = (
    <View style={[styles.card, ground, isInProgress && { borderColor: colors.borderColor }]}>
      <View style={styles.face}>
        <View style={[styles.picture, { height }]}>
          {isInProgress && (
            <StatusLabel color={colors.onBackgroundAlt} radius={8}>
              {t('studybundle.tile.inProgress')}
            </StatusLabel>
          )}
          {isComplete && (
            <StatusLabel color={colors.onBackgroundAlt} radius={8}>
              {t('studybundle.tile.complete')}
            </StatusLabel>
          )}
          <CardPicture uri={image} width={width} height={height} />
        </View>
        <View style={[styles.texts, { backgroundColor: colors.onPrimaryGrayedOut }]}>
          <CardTexts
            title={title}
            description={description}
            tagColor="surface"
            typeColor="onBackgroundAlt"
          />
        </View>
      </View>
      <View style={[styles.veil, { height }]}>
        <Image
          source={require('../../assets/images/mini-lessons/radial-white.png')}
          style={{ position: 'absolute', width: cardWidth, height: cardWidth }}
          aria-hidden
        />
        <FontAwesomeProSolid
          name="lock"
          size={30}
          color={colors.onBackgroundAlt}
          style={styles.faded}
        />
      </View>
    </View>
  );
  const back = (
    <View style={[styles.card, ground, { borderColor: colors.borderColor }]}>
      <View style={styles.top}>
        <FontAwesomeProSolid name="lock" size={14} color={colors.silverGrey} />
        <BodyText size="caption" color={Colors.onBackgroundAlt} style={styles.name}>
          {name}
        </BodyText>
      </View>
      <View style={styles.middle}>
        <FontAwesomeProSolid name="glasses" size={32} color={colors.onBackgroundAlt} />
        <BodyText color={Colors.onBackgroundAlt} style={styles.message}>
          {t('studybundle.lessons.lockedInProgressTileMessage')}
        </BodyText>
      </View>
    </View>
  );
  return (
    <View style={{ width: cardWidth }}>
      <CardFlip
        sideA={front}
        sideB={back}
        revertAfterMs={BACK_MS}
        style={{ flex: 1, marginHorizontal: cardMarginHorizontal, marginBottom: 10 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderWidth: 1,
    borderBottomWidth: 3,
    borderColor: 'transparent',
    borderRadius: 10,
    overflow: 'hidden',
  },
  face: { flexGrow: 1, opacity: 0.5 },
  faded: { opacity: 0.5 },
  picture: { overflow: 'hidden' },
  texts: { flex: 1, padding: 15 },
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#fffa',
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 24,
    marginVertical: 16,
  },
  name: { flexShrink: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { padding: 24, textAlign: 'center' },
});
