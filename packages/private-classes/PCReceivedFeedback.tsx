import { ArrowDivider, BodyText, LetterHead, Loading, VTText } from '@talkvane/components';
import { useLiveClassFeedbackByUUID } from '@talkvane/hooks';
import { space, useDimension, useStyledTheme } from '@talkvane/themes';
import { dateArrayToString } from '@talkvane/utils';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

type Props = {
  feedbackUUID: string;
  /** Called when the feedback can't be had. */
  onClose?: () => void;
};

/** What a teacher wrote about one private class. */
export const PCReceivedFeedback = ({ feedbackUUID, onClose }: Props) => {
  const { t } = useTranslation();
  const { isMobile } = useDimension();
  const { lightPrimary } = useStyledTheme().color;
  const {
    liveClassFeedback: feedback,
    isLoadingLiveClassFeedbackByUUID: isLoading,
    isErrorLiveClassFeedbackByUUID: isError,
  } = useLiveClassFeedbackByUUID({ feedbackUUID });
  // A refresh that fails takes nothing away from who is reading.
  const isMissing = isError && !feedback;

  useEffect(() => {
    if (isMissing) onClose?.();
  }, [isMissing, onClose]);

  return (
    <View style={isMobile ? styles.fill : styles.box}>
      <LetterHead>
        <View style={isMobile ? styles.words : styles.split}>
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
      </LetterHead>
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
  // The box shrinks so that what is longer than the window scrolls.
  box: { flexShrink: 1 },
  words: { gap: space.s },
  // The window's close button lies in the corner above.
  split: { flexDirection: 'row', alignItems: 'flex-end' },
  left: { maxWidth: '75%' },
  right: { flex: 1, textAlign: 'right' },
  body: { paddingVertical: space.l, paddingHorizontal: space.m, paddingBottom: space.xl },
  divider: { marginVertical: 32 },
});
