import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { NavigationWithin } from '../../navigation/routes';
import { Colors, Heading, ThemedContainer } from '../../ui';
import { ProgressRoute, type ProgressParams } from '../routes';
import { EOLTeacherFeedback, LiveClassTeacherFeedback, WritingFeedback } from './details';
import { feedbackRequestTypeTranslationKey, FeedbackRequestTypeText } from './request-types';

const bodies: Partial<Record<string, typeof WritingFeedback>> = {
  [FeedbackRequestTypeText.LIVE_CLASS_FEEDBACK]: LiveClassTeacherFeedback,
  [FeedbackRequestTypeText.ASK_A_TEACHER]: WritingFeedback,
  [FeedbackRequestTypeText.WRITING_FEEDBACK]: WritingFeedback,
  [FeedbackRequestTypeText.LEVEL_TEST_FEEDBACK]: EOLTeacherFeedback,
  [FeedbackRequestTypeText.MID_LEVEL_TEST_FEEDBACK]: EOLTeacherFeedback,
};

export const TeacherFeedbackScreen = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation<NavigationWithin<ProgressParams>>();
  const { params } = useRoute<RouteProp<Partial<ProgressParams>, 'TeacherFeedback'>>();
  const item = params?.item;
  // After a reload, `item` is missing, because it comes from the list. The screen then goes back.
  const isLost = !item?.requestType;
  useEffect(() => {
    if (isLost) navigate(ProgressRoute.PROGRESS_TABS, undefined, { pop: true });
  }, [isLost, navigate]);
  if (isLost) return null;

  const key = feedbackRequestTypeTranslationKey[item.requestType];
  const Body = bodies[item.requestType];
  return (
    <ThemedContainer safeArea>
      <View style={styles.band}>
        <Heading level="row" color={Colors.primary} centered>
          {key ? t(key) : item.requestType}
        </Heading>
      </View>
      {Body && <Body item={item} />}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  band: { padding: 10, backgroundColor: Colors.primaryLight },
});
