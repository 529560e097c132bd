import { Dimensions, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { getDeviceInfo, getDeviceLocale, getUserAgent, useAnnounced } from '@talkvane/platform';
import { ThemedText2 } from '../pieces';
import { useLessonContext, usePlayerHosts, useStudentInfo } from '../provider';
import { useActivityContext } from '../state';
import { FeedbackDialog } from './FeedbackDialog';
import { fetchPost } from './fetchPost';

const nlsKeys = {
  title: 'mobile.feedback.reportBug.title',
  instructions: 'mobile.feedback.reportBug.paragraph',
  enterText: 'mobile.feedback.reportBug.enterBug',
};

const screenSize = () => {
  const { height, width } = Dimensions.get('window');
  return `${Math.round(height)} x ${Math.round(width)}`;
};

const Thanks = () => {
  const thanks = useTranslation().t('mobile.feedback.reportBug.thankYou');
  useAnnounced(thanks);
  return (
    <ThemedText2 fontSize={20} fontWeightStyle="bold" style={styles.thanks}>
      {thanks}
    </ThemedText2>
  );
};

/** A dialog to report a problem with the current activity. */
export const BugReporter = ({
  lessonId,
  visible,
  onClose,
}: {
  lessonId?: number | string;
  visible: boolean;
  onClose: () => void;
}) => {
  const { centrosModeEnabled } = useLessonContext();
  const { courseServiceHost } = usePlayerHosts();
  const { currentActivity, currentIndex } = useActivityContext();
  const student = useStudentInfo();

  const report = async (message: string) => {
    const errorDate = new Date().toISOString();
    const device = await getDeviceInfo();
    const body = {
      message,
      courseId: lessonId,
      errorDate,
      mobile: device.isPhoneApp,
      resolved: false,
      contactId: student?.contactId,
      device: device.model,
      os: device.system,
      browserLanguage: getDeviceLocale() || undefined,
      screenSize: screenSize(),
      elementId: currentActivity.elementId,
      browser: device.browser,
      userAgent: getUserAgent(centrosModeEnabled),
    };
    return fetchPost(`${courseServiceHost}/lesson-errors`, JSON.stringify(body));
  };

  return (
    <FeedbackDialog
      subject={`${lessonId} ${currentIndex}`}
      visible={visible}
      onClose={onClose}
      nlsKeys={nlsKeys}
      onSubmit={report}
      successNode={<Thanks />}
    />
  );
};

const styles = StyleSheet.create({
  thanks: { textAlign: 'center', marginVertical: 30, marginHorizontal: 20 },
});
