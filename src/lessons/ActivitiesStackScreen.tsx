import { useNavigation } from '@react-navigation/native';
import { EnglishContentContext } from '@talkvane/components';
import { useEffect, type PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dismissAward } from '../gamification/awards/useToast';
import { IdiomsScreen } from '../practice/activities/idioms/IdiomsScreen';
import { DailyNewsArticleScreen } from '../practice/activities/news/DailyNewsArticleScreen';
import { DailyNewsScreen } from '../practice/activities/news/DailyNewsScreen';
import { PronunciationScreen } from '../practice/activities/pronunciation/PronunciationScreen';
import { PrivateClassLessons } from '../private-classes/PrivateClassLessons';
import { ToolboxMenu } from '../tools/ToolboxMenu';
import { createPageStack, Colors, ModalCloseButton, PageCloseButton } from '../ui';
import { ActivityPlayerHelperScreen } from './staff/ActivityPlayerHelperScreen';
import { LessonHelperScreen } from './staff/LessonHelperScreen';
import { ISCPlayerScreen } from './ISCPlayerScreen';
import { LessonPlayerScreen } from './LessonPlayerScreen';
import { LessonScreen } from './older-lessons/LessonScreen';
import { PreviousLessonSlidesScreen } from './older-lessons/PreviousLessonSlidesScreen';
import { ActivitiesRoute, type ActivitiesParams } from './routes';
import { UnitIndexScreen } from './UnitIndexScreen';

export { PrefetchLessons } from './PrefetchLessons';

export const ActivitiesStack = createPageStack<ActivitiesParams>();

const layout = ({ children }: PropsWithChildren) => (
  <View style={styles.page} onStartShouldSetResponderCapture={dismissAward}>
    <EnglishContentContext value>{children}</EnglishContentContext>
  </View>
);

/** The stack for all lessons and practice activities. It covers the app's tabs. */
export const ActivitiesStackScreen = () => {
  const { t } = useTranslation();
  const root = useNavigation();
  // Hides the toast with the award for an earlier activity, because it would cover the answers.
  useEffect(() => void dismissAward(), []);
  return (
    <ActivitiesStack.Navigator
      layout={layout}
      screenOptions={{
        headerLeft: () => <PageCloseButton />,
        headerRight: () => <ToolboxMenu />,
        headerShadowVisible: false,
      }}
    >
      <ActivitiesStack.Screen name={ActivitiesRoute.LESSON} component={LessonScreen} />
      <ActivitiesStack.Screen
        name={ActivitiesRoute.PREVIOUS_LESSON_SLIDES}
        component={PreviousLessonSlidesScreen}
      />
      <ActivitiesStack.Screen name={ActivitiesRoute.LESSON_HELPER} component={LessonHelperScreen} />
      <ActivitiesStack.Screen name={ActivitiesRoute.IDIOMS} component={IdiomsScreen} />
      <ActivitiesStack.Screen
        name={ActivitiesRoute.PRONUNCIATION}
        component={PronunciationScreen}
      />
      <ActivitiesStack.Screen name={ActivitiesRoute.DAILY_NEWS} component={DailyNewsScreen} />
      <ActivitiesStack.Screen
        name={ActivitiesRoute.DAILY_NEWS_ARTICLE}
        component={DailyNewsArticleScreen}
      />
      <ActivitiesStack.Screen name={ActivitiesRoute.ISC_PLAYER} component={ISCPlayerScreen} />
      <ActivitiesStack.Screen name={ActivitiesRoute.LESSON_PLAYER} component={LessonPlayerScreen} />
      <ActivitiesStack.Screen name={ActivitiesRoute.UNIT_INDEX} component={UnitIndexScreen} />
      <ActivitiesStack.Screen
        name={ActivitiesRoute.ACTIVITY_PLAYER_HELPER}
        component={ActivityPlayerHelperScreen}
        options={{ headerShown: false }}
      />
      <ActivitiesStack.Screen
        name={ActivitiesRoute.PRIVATE_CLASSES_LESSONS}
        component={PrivateClassLessons}
        options={{
          title: t('vtapp.studybundle.pc.privateClasses'),
          headerStyle: { backgroundColor: Colors.primary },
          headerTintColor: Colors.background,
          // Closes the whole stack, not only the screen on top.
          headerLeft: () => <ModalCloseButton color={Colors.background} onPress={root.goBack} />,
          headerRight: undefined,
        }}
      />
    </ActivitiesStack.Navigator>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
