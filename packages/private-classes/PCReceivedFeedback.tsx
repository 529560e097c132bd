import {
  ArrowDivider,
  BodyText,
  Loading,
  TeacherFeedbackHeader,
  VTText,
} from '@talkvane/components';
import { useLiveClassFeedbackByUUID } from '@talkvane/hooks';
import { space, useDimension, useStyledTheme } from '@talkvane/themes';
import { dateArrayToString } from '@talkvane/utils';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

type Props = {
  feedbackUUID: string;
  /** Called if the feedback fails to load. */
  onClose?: () => void;
};

/** A teacher's feedback on a private class. */
export const PCReceivedFeedback = ({ feedbackUUID, onClose }: Props) => {
  const { t } = useTranslation();
  const { isMobile } = useDimension();
  const { lightPrimary } = useStyledTheme().color;
  const {
    liveClassFeedback: feedback,
    isLoadingLiveClassFeedbackByUUID: isLoading,
    isErrorLiveClassFeedbackByUUID: isError,
  } = useLiveClassFeedbackByUUID({ feedbackUUID });
  // A failed refetch doesn't close the feedback while the student reads it.
  const isMissing = isError && !feedback;

  useEffect(() => {
    if (isMissing) onClose?.();
  }, [isMissing, onClose]);

  return (
    <View style={isMobile ? styles.fill : styles.box}>
      <TeacherFeedbackHeader>
        <View style={isMobile ? styles.texts : styles.split}>
          <View style={!isMobile && styles.left}>
            <BodyText size="title">{feedback?.lessonName}</BodyText>
            <BodyText size="small">{t('vtrn.pc.receivedFeedback.subtitle')}</BodyText>
          </View>
          {!isLoading && !!feedback?.dateOfClass && (
            <VTText fontSize={12} style={!isMobile && styles.right}>
              {`${t('vtrn.pc.receivedFeedback.dateOfClass')} ${dateArrayToString(feedback.dateOfClass, 'MMM, dd yyyy')}`}
            </VTText>
          )}
        </View>
      </TeacherFeedbackHeader>
      <ScrollView
        style={[{ backgroundColor: lightPrimary }, isMobile && styles.fill]}
        contentContainerStyle={styles.body}
      >
        {feedback ? (
          <>
            <VTText fontSize={18} lineHeight={28}>
              {feedback.teacherFeedback}
            </VTText>
            <ArrowDivider triangleBackground={lightPrimary} style={styles.divider} />
            <VTText fontSize={16} fontType="bold" textAlign="center">
              {feedback.teacherName}
            </VTText>
          </>
        ) : (
          <Loading />
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Shrinks to the dialog's height, so that long feedback scrolls.
  box: { flexShrink: 1 },
  texts: { gap: space.s },
  // Aligned at the bottom, because the dialog's close button is in the upper corner.
  split: { flexDirection: 'row', alignItems: 'flex-end' },
  left: { maxWidth: '75%' },
  right: { flex: 1, textAlign: 'right' },
  body: { paddingVertical: space.l, paddingHorizontal: space.m, paddingBottom: space.xl },
  divider: { marginVertical: 32 },
});
