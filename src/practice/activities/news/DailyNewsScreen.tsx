import { CommonActions, useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useBackButton } from '@talkvane/components';
import { useSteadyActions } from '@talkvane/utils';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { ActivitiesRoute, type ActivitiesParams } from '../../../lessons/routes';
import { ModalCloseButton, ThemedContainer } from '../../../ui';
import { ActivityErrorScreen } from '../../../ui/activity';
import { ActivityCloseDialog } from '../quiz/ActivityCloseDialog';
import { CompletedActivity } from '../quiz/CompletedViews';
import { useTimeOnTask } from '../useTimeOnTask';
import { DailyNewsContent } from './DailyNewsContent';
import { useDailyNewsQuery } from './useDailyNewsQuery';

type Props = NativeStackScreenProps<ActivitiesParams, 'DailyNews'>;

/** The articles of one practice item; it is done when every one of them is. */
export const DailyNewsScreen = ({ navigation, route }: Props) => {
  const { item, reportActivityProgress } = route.params;
  const { data, error } = useDailyNewsQuery(item);
  const [finished, setFinished] = useState<readonly number[]>([]);
  const [isAsking, setIsAsking] = useState(false);
  // The articles lie above this screen in the same stack: only the stack's end is the activity's.
  const time = useTimeOnTask(item, navigation.getParent(), reportActivityProgress);
  const { isCompleted } = time;
  const isHalfDone = finished.length > 0 && !isCompleted;

  useLayoutEffect(() => {
    navigation.setOptions({
      title: "Today's News",
      headerShown: !isCompleted,
      headerLeft: () => (
        <ModalCloseButton onPress={() => (isHalfDone ? setIsAsking(true) : navigation.goBack())} />
      ),
    });
    // The list is the first screen of its stack, so a swipe closes all of that.
    navigation.getParent()?.setOptions({ gestureEnabled: !isHalfDone });
  }, [navigation, isCompleted, isHalfDone]);

  useBackButton(isHalfDone && (() => setIsAsking(true)));

  // An open article holds on to the function that it was given.
  const { finishArticleOnIndex } = useSteadyActions({
    finishArticleOnIndex: (index: number) => {
      if (!data?.[index] || finished.includes(index)) return;
      setFinished([...finished, index]);
      if (finished.length + 1 === data.length) time.complete();
    },
  });

  // An article that lies above after a reload doesn't know this screen.
  const followArticle = useEffectEvent(() => {
    const article = navigation.getState().routes.at(-1);
    if (article?.name !== ActivitiesRoute.DAILY_NEWS_ARTICLE) return;
    if (article.params && 'finishArticleOnIndex' in article.params) return;
    time.start();
    const know = CommonActions.setParams({ finishArticleOnIndex });
    navigation.dispatch({ ...know, source: article.key });
  });
  const isInFront = useIsFocused();
  const isLoaded = !!data;
  useEffect(() => {
    if (isLoaded && !isInFront) followArticle();
  }, [isLoaded, isInFront]);

  if (error && !data) return <ActivityErrorScreen />;
  return (
    <ThemedContainer safeArea>
      {isCompleted ? (
        <CompletedActivity title={item.title ?? ''} onContinue={navigation.goBack} />
      ) : (
        <DailyNewsContent
          title={item.title ?? ''}
          articles={data}
          finished={finished}
          openArticle={(article, index) => {
            time.start();
            navigation.navigate(ActivitiesRoute.DAILY_NEWS_ARTICLE, {
              article,
              index,
              finishArticleOnIndex,
            });
          }}
        />
      )}
      <ActivityCloseDialog
        isVisible={isAsking}
        onDismiss={() => setIsAsking(false)}
        onContinue={() => {
          setIsAsking(false);
          navigation.goBack();
        }}
      />
    </ThemedContainer>
  );
};
