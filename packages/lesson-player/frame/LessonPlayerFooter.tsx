import { memo, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isBigScreen } from '../pieces';
import { AskATeacher, BugReporter, LinkButton } from '../dialogs';
import { useColors } from '../provider';
import { useActivityContext } from '../state';

/** Links to ask a teacher or to report a problem with the slide. */
export const LessonPlayerFooter = memo(function LessonPlayerFooter({ style, ...props }: ViewProps) {
  const { t } = useTranslation();
  const colors = useColors();
  const { lessonInfo } = useActivityContext();
  const [open, setOpen] = useState<'question' | 'problem'>();
  if (!lessonInfo) return null;
  const close = () => setOpen(undefined);
  const isBig = isBigScreen();

  return (
    <View {...props} style={[!isBig && styles.row, { backgroundColor: colors.offWhite }, style]}>
      <LinkButton
        text={t(isBig ? 'lessons.lesson.askTeacher.title' : 'lessons.lesson.askTeacher.mobile')}
        onPress={() => setOpen('question')}
      />
      <LinkButton text={t('mobile.feedback.reportBug.title')} onPress={() => setOpen('problem')} />
      {open === 'question' && <AskATeacher visible courseId={lessonInfo.id} onClose={close} />}
      {open === 'problem' && <BugReporter visible lessonId={lessonInfo.id} onClose={close} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
});
