import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useAnnounced } from '@talkvane/platform';
import { ThemedText2 } from '../pieces';
import { usePlayerHosts, useStudentInfo } from '../provider';
import { FeedbackDialog } from './FeedbackDialog';
import { fetchPost } from './fetchPost';

const FeedbackRequestTypeName = { ASK_A_TEACHER: 'ASK_A_TEACHER' } as const;

const nlsKeys = {
  title: 'talkNow.askTeacher',
  instructions: 'talkNow.questionInstructions',
  enterText: 'talkNow.enterQuestion',
  newQuestion: 'talkNow.newQuestion',
};

const Thanks = () => {
  const { t } = useTranslation();
  const title = t('talkNow.question.thanks.title');
  const message = t('talkNow.question.thanks.message');
  useAnnounced(title, message);
  return (
    <>
      <ThemedText2 fontSize={22} style={styles.thanks}>
        {title}
      </ThemedText2>
      <ThemedText2 style={styles.message}>{message}</ThemedText2>
    </>
  );
};

/** A dialog to send a question to the school's teachers. */
export const AskATeacher = ({
  courseId,
  visible,
  onClose,
}: {
  /** The id of the lesson that the question is about, if any. */
  courseId?: number | string;
  visible: boolean;
  onClose: () => void;
}) => {
  const { kravelServiceUrl } = usePlayerHosts();
  const student = useStudentInfo();
  return (
    <FeedbackDialog
      subject={courseId}
      visible={visible}
      onClose={onClose}
      nlsKeys={nlsKeys}
      onSubmit={(question) =>
        fetchPost(
          `${kravelServiceUrl}/feedback/request/save`,
          JSON.stringify({
            requestType: FeedbackRequestTypeName.ASK_A_TEACHER,
            courseId,
            question,
            personId: student?.id,
          }),
        )
      }
      successNode={<Thanks />}
      image={require('../assets/teacher.png')}
    />
  );
};

const styles = StyleSheet.create({
  thanks: { fontWeight: '600', textAlign: 'center', marginVertical: 25 },
  message: { textAlign: 'center' },
});
