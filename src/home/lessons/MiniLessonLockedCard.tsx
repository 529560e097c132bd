import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { getCourseTitleParts } from '../../lessons/course-lesson';
import { BodyText, Colors, FontAwesomeProSolid } from '../../ui';
import CardFlip from './CardFlip';
import { imageSize, MiniLessonFace, type MiniLessonCardProps } from './MiniLessonCard';

const BACK_MS = 10_000;

/** The card of a lesson that can't be opened yet. A press turns the card over, and its back explains why. */
export default function MiniLessonLockedCard(lesson: MiniLessonCardProps) {
  const { t } = useTranslation();
  const { cardWidth, cardMarginHorizontal } = lesson;
  const { height } = imageSize(lesson);
  const titleParts = getCourseTitleParts(lesson.title);
  const message = t('studybundle.lessons.lockedInProgressTileMessage');

  const front = (
    <View style={[styles.card, lesson.isInProgress && styles.outlined]}>
      <View style={styles.face}>
        <MiniLessonFace lesson={lesson} isLocked />
      </View>
      <View style={[styles.overlay, { height }]}>
        <Image
          source={require('../../assets/images/mini-lessons/radial-white.png')}
          style={{ position: 'absolute', width: cardWidth, height: cardWidth }}
          aria-hidden
        />
        <FontAwesomeProSolid
          name="lock"
          size={30}
          color={Colors.onBackgroundAlt}
          style={styles.faded}
        />
      </View>
    </View>
  );
  const back = (
    <View style={[styles.card, styles.outlined]}>
      <View style={styles.top}>
        <FontAwesomeProSolid name="lock" size={14} color={Colors.silverGrey} />
        <BodyText size="caption" color={Colors.onBackgroundAlt} style={styles.name}>
          {titleParts[0]}
        </BodyText>
      </View>
      <View style={styles.middle}>
        <FontAwesomeProSolid name="glasses" size={32} color={Colors.onBackgroundAlt} />
        <BodyText color={Colors.onBackgroundAlt} centered style={styles.message}>
          {message}
        </BodyText>
      </View>
    </View>
  );
  return (
    <View style={{ width: cardWidth }}>
      <CardFlip
        label={[...titleParts, lesson.description, message].filter(Boolean).join(', ')}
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
    backgroundColor: Colors.background,
  },
  outlined: { borderColor: Colors.borderColor },
  face: { flexGrow: 1, opacity: 0.5 },
  faded: { opacity: 0.5 },
  overlay: {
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
  message: { padding: 24 },
});
