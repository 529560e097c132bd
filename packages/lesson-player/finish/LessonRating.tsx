import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { log, useAnnounced } from '@talkvane/platform';
import { ThemedText2 } from '../atoms';
import { fetchPost } from '../dialogs';
import { usePlayerHosts } from '../provider';
import { useLatest } from '../state';
import { RatingStars } from './RatingStars';

/** Sends each choice of stars to the school. */
export const LessonRating = ({
  lessonId,
  personId,
  onRating,
}: {
  lessonId: number | string;
  personId: number | string;
  /** Called before each choice is sent. */
  onRating?: () => void;
}) => {
  const { t } = useTranslation();
  const { kravelServiceUrl } = usePlayerHosts();
  const [rating, setRating] = useState(0);
  const thanks = rating > 0 && t('sectionComplete.ratingCongrats');
  useAnnounced(thanks);
  const latestOnRating = useLatest(onRating);
  const path = [personId, lessonId].map(encodeURIComponent).join('/');
  const address = `${kravelServiceUrl}/course/rate/${path}`;

  useEffect(() => {
    if (!rating) return;
    latestOnRating.current?.();
    fetchPost(`${address}/${rating}`, '{}').catch((error) =>
      log.error('A rating did not reach the school', error),
    );
  }, [address, rating, latestOnRating]);

  return (
    <View style={styles.rating}>
      {!rating && (
        <ThemedText2 style={styles.question}>{t('sectionComplete.ratingTitle')}</ThemedText2>
      )}
      <RatingStars value={rating} onChange={setRating} />
      {thanks && (
        <ThemedText2 role="status" style={styles.thanks}>
          {thanks}
        </ThemedText2>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  rating: { alignItems: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  question: { textAlign: 'center', marginBottom: 10 },
  thanks: { textAlign: 'center', marginTop: 10 },
});
