import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Card, ThemedText2 } from '../pieces';
import { CardHeader } from '../frame';
import { useColors } from '../provider';
import type { LessonInfo } from '../state';
import { ShareButton } from './ShareButton';

/** The finished lesson's title and description, with a share button. */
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
  body: { gap: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 32 },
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
