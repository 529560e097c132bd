import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PlayerViewerType, useLessonContext } from '@talkvane/lesson-player';
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useOfflineQueue } from '../offline-queue/useOfflineQueue';
import { ToolboxMenu } from '../tools/ToolboxMenu';
import { Heading, ModalButton, PageCloseButton, useClosePage, useOnScreenRemoved } from '../ui';
import { ActivityPlayer } from './activity-player';
import type { ActivitiesParams } from './routes';

type Props = NativeStackScreenProps<ActivitiesParams, 'ISCPlayer'>;

const useISCPlayerScreenOptions = (title: string, onListPress: () => void) =>
  useMemo(
    () => ({
      headerTitle: () => (
        <View style={styles.titleArea}>
          <Heading level="row" aria-level={1} numberOfLines={1}>
            {title}
          </Heading>
        </View>
      ),
      headerBackVisible: false,
      headerLeft: () => <PageCloseButton />,
      headerRight: () => (
        <View style={styles.buttons}>
          <ModalButton
            iconName="list"
            size={20}
            accessibilityLabel="Activities"
            onPress={onListPress}
          />
          <ToolboxMenu />
        </View>
      ),
    }),
    [title, onListPress],
  );

/** Plays a practice activity for the student's industry, and reports its progress to the home screen. */
export const ISCPlayerScreen = ({ navigation, route }: Props) => {
  const { item, reportActivityProgress } = route.params;
  const closePage = useClosePage(navigation);
  const { toggleIndexVisibility } = useLessonContext();
  const [openedAt] = useState(() => Date.now());
  /** Time at which all slides were last completed; 0 before that. */
  const completedAt = useRef(0);
  const secondsOfPlay = () => (completedAt.current - openedAt) / 1000;
  const { queueForLater, send } = useOfflineQueue();

  const options = useISCPlayerScreenOptions(item.title ?? '', toggleIndexVisibility);
  useLayoutEffect(() => navigation.setOptions(options), [navigation, options]);

  useOnScreenRemoved(navigation, () => {
    if (!completedAt.current) return;
    if (reportActivityProgress) reportActivityProgress(true, secondsOfPlay());
    // After a reload, the callback from the route's params is missing. The offline queue then reports the
    // completion.
    else void send({ type: 'Practice', id: item.id });
  });

  return (
    <ActivityPlayer
      item={item}
      viewerType={PlayerViewerType.ISC}
      onStart={() => reportActivityProgress?.(false)}
      onActivityComplete={() => {
        completedAt.current = Date.now();
        const { id, title } = item;
        queueForLater({ type: 'Practice', id, title, seconds: secondsOfPlay() });
        navigation.setParams({ isFinished: true });
      }}
      onFinish={closePage}
    />
  );
};

const styles = StyleSheet.create({
  titleArea: {
    width: '100%',
    marginTop: Platform.OS === 'ios' ? 4 : 0,
    // Keeps the title off the second header button. In browsers, the header only reserves space for one button.
    paddingRight: Platform.OS === 'web' ? 50 : 0,
  },
  buttons: { flexDirection: 'row' },
});
