import { ProgressBar, VTText } from '@talkvane/components';
import type { LiveClassLesson } from '@talkvane/services';
import { secondaryFontFamily, useDimension } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

export const PCLessonListHeader = ({ lessons = [] }: { lessons?: LiveClassLesson[] }) => {
  const { t } = useTranslation();
  const { isMobile } = useDimension();
  const taken = lessons.filter(({ lessonTaken }) => lessonTaken).length;
  const bold = { fontFamily: secondaryFontFamily, fontType: 'bold' } as const;
  return (
    <View style={styles.row}>
      <VTText {...bold} accessibilityRole="header" aria-level={2} fontSize={20} lineHeight={26}>
        {t('vtrn.pc.labels.collectionContent')}
      </VTText>
      <View style={[styles.count, !isMobile && styles.wide]}>
        <VTText {...bold} fontSize={16}>
          {`${taken} / ${lessons.length}${isMobile ? '' : ` ${t('progress.classes')}`}`}
        </VTText>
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
