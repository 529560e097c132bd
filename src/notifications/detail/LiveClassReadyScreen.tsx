import { CommonActions, useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet } from 'react-native';
import { showErrorToast } from '@talkvane/components';
import { log, PopupBlockedError, showAlert } from '@talkvane/platform';
import { space } from '@talkvane/themes';
import { useSingleFlight } from '@talkvane/utils';
import { liveClassesDispatchAtom, liveClassesStateAtom } from '../../live-classes/state/atoms';
import { useOpenClassSlides } from '../../live-classes/useOpenClassSlides';
import { RootRoute, TabRoute } from '../../navigation/routes';
import { BodyText, Colors } from '../../ui';
import { MessageScreen } from './MessageScreen';
import type { NotificationScreenProps } from './screen-props';

const FAILED = 'Error while trying to join a live class';

/** Preloads the home if a link opened the app without it, because the home provides the live classes. */
const usePreloadedHome = (hasLiveClasses: boolean) => {
  const root = useNavigation().getParent();
  useEffect(() => {
    if (hasLiveClasses) return;
    const tabs = root?.getState().routes.find(({ name }) => name === RootRoute.TAB);
    const target = tabs?.state?.key;
    if (target) root?.dispatch({ ...CommonActions.preload(TabRoute.HOME_STACK), target });
  }, [root, hasLiveClasses]);
};

/** Lets the student join a class that is about to start. */
export const LiveClassReadyScreen = ({ notification, close }: NotificationScreenProps) => {
  const { t } = useTranslation();
  const { openClassSlides } = useOpenClassSlides();
  const { liveClassScheduleId, courseThumbnail, classTitle, courseDescription } = notification;
  const [hasImageFailed, setImageFailed] = useState(false);
  const liveClasses = useAtomValue(liveClassesStateAtom)?.state.liveClasses;
  const actions = useAtomValue(liveClassesDispatchAtom);
  usePreloadedHome(!!actions);
  const liveClass = liveClasses?.find(({ id }) => id === liveClassScheduleId);
  const isMissing = !!liveClasses && !liveClass;
  // Fetches the meeting's link in advance, because Safari blocks a window that opens after a request.
  const isMeetingMissing = !isMissing && !liveClass?.classroomUrl;
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (isMeetingMissing) void actions?.fetchLiveClasses(false).then((found) => setFailed(!found));
  }, [actions, isMeetingMissing]);
  const isUnknown = !liveClasses && hasFailed;
  useEffect(() => {
    if (isUnknown) showErrorToast();
  }, [isUnknown]);

  const [join, isJoining] = useSingleFlight(async () => {
    const id = liveClassScheduleId;
    if (!actions || !id) return;
    try {
      // If `joinLiveClass` fails, `rejoinLiveClass` still opens the meeting, but doesn't mark the class as
      // joined.
      await actions.joinLiveClass(id).catch((error) => {
        // The browser would block a second tab, too.
        if (error instanceof PopupBlockedError) throw error;
        return actions.rejoinLiveClass(id);
      });
      close();
    } catch (error) {
      log.error(FAILED, error);
      showAlert(FAILED);
    }
  });

  return (
    <MessageScreen
      image={
        !!courseThumbnail &&
        !hasImageFailed && (
          <Image
            aria-hidden
            source={{ uri: courseThumbnail }}
            onError={() => setImageFailed(true)}
            style={styles.image}
          />
        )
      }
      title={classTitle}
      text={courseDescription}
      buttonText={isMissing ? 'Not available' : t('liveclasses.nextLiveClasses.button.joinClass')}
      disabled={isMissing}
      loading={isJoining || !(liveClasses || isUnknown)}
      onPress={join}
    >
      {!!liveClass?.documentLink && (
        <Pressable
          accessibilityRole="button"
          onPress={() => openClassSlides(liveClass.documentLink, liveClass.title)}
          style={styles.slides}
        >
          <BodyText color={Colors.secondary} centered>
            {t('studybundle.liveClasses.viewClassSlides')}
          </BodyText>
        </Pressable>
      )}
    </MessageScreen>
  );
};

const styles = StyleSheet.create({
  image: { width: '100%', aspectRatio: 1.618, backgroundColor: Colors.surface },
  slides: { alignSelf: 'center', padding: space.s, minHeight: 44, justifyContent: 'center' },
});
