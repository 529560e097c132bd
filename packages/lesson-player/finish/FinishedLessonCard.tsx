import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Card, isBigScreen, ThemedText2 } from '../atoms';
import { VerdictMark } from '../choices';
import { picturesOf } from '../content/pictures';
import { CardHeader } from '../frame';
import { useColors } from '../provider';
import { useActivityContext, type LessonInfo } from '../state';
import { Arrival } from './Arrival';
import { ShareButton } from './ShareButton';

/** When all else has arrived. */
const TICK_MS = 1100;

/** The first picture of the lesson, ticked off. */
const LessonPicture = () => {
  const { slides } = useActivityContext();
  const [image] = slides.flatMap(picturesOf);
  const size = isBigScreen() ? 120 : 72;
  return (
    !!image && (
      <Arrival turn={6} from={0} style={{ width: size, height: size }}>
        <Image source={{ uri: image }} accessibilityIgnoresInvertColors style={styles.image} />
        <VerdictMark isRight delay={TICK_MS} style={styles.tick} />
      </Arrival>
    )
  );
};

/** What was learnt, ready to be shared. */
export const FinishedLessonCard = ({ lesson }: { lesson: LessonInfo }) => {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <Card solid containerStyle={styles.card}>
      <CardHeader>
        <ThemedText2 type="lightSilverGray" fontSize={12} style={styles.header}>
          {`${t('sectionComplete.subtitle')}:`}
        </ThemedText2>
      </CardHeader>
      <View style={styles.body}>
        <LessonPicture />
        <View style={styles.texts}>
          <ThemedText2 fontWeightStyle="bold" fontSize={18}>
            {lesson.title}
          </ThemedText2>
          {!!(lesson.subtitle || lesson.titleType) && (
            <View style={styles.kind}>
              {!!lesson.subtitle && (
                <View style={[styles.chip, { backgroundColor: colors.primaryLight }]}>
                  <ThemedText2 fontSize={13}>{lesson.subtitle}</ThemedText2>
                </View>
              )}
              {!!lesson.titleType && (
                <ThemedText2 type="primary" fontSize={13}>
                  {lesson.titleType}
                </ThemedText2>
              )}
            </View>
          )}
          {!!lesson.description && <ThemedText2>{lesson.description}</ThemedText2>}
        </View>
      </View>
      <View
        style={[
          styles.share,
          { backgroundColor: colors.background, borderColor: colors.borderColor },
        ]}
      >
        <ShareButton />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { width: 500, maxWidth: '100%', alignSelf: 'center', borderRadius: 12, marginBottom: 18 },
  header: { paddingHorizontal: 16, paddingVertical: 10 },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 32,
  },
  image: { width: '100%', height: '100%', borderRadius: 12 },
  tick: { right: -8, bottom: -8 },
  texts: { flex: 1, gap: 8 },
  kind: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  chip: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
  share: {
    position: 'absolute',
    bottom: -18,
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 20,
  },
});
