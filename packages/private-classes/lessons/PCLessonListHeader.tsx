import { BodyText, Heading, ProgressBar } from '@talkvane/components';
import type { LiveClassLesson } from '@talkvane/services';
import { useDimension } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

export const PCLessonListHeader = ({ lessons = [] }: { lessons?: LiveClassLesson[] }) => {
  const { t } = useTranslation();
  const { isMobile } = useDimension();
  const taken = lessons.filter(({ lessonTaken }) => lessonTaken).length;
  return (
    <View style={styles.row}>
      <Heading level="section">{t('vtrn.pc.labels.collectionContent')}</Heading>
      <View style={[styles.count, !isMobile && styles.wide]}>
        <BodyText size="row">
          {`${taken} / ${lessons.length}${isMobile ? '' : ` ${t('progress.classes')}`}`}
        </BodyText>
        {!isMobile && (
          <ProgressBar percentage={lessons.length && taken / lessons.length} showPopup={false} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 24,
    marginBottom: 32,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1, minWidth: 200 },
});
