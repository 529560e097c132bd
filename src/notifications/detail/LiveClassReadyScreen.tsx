import { CommonActions, useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet } from 'react-native';
import { showFailure } from '@talkvane/components';
import { log, showAlert } from '@talkvane/platform';
import { space } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import { liveClassesDispatchAtom, liveClassesStateAtom } from '../../live-classes/state/cells';
import { useOpenClassSlides } from '../../live-classes/useOpenClassSlides';
import { RootRoute, TabRoute } from '../../navigation/routes';
import { BodyText, Colors } from '../../ui';
import { MessageScreen } from './MessageScreen';
import type { NotificationScreenProps } from './screen-props';

const FAILED = 'Error while trying to join a live class';

/** The home follows the classes. It isn't there yet when a link led the student past it. */
const useHomeBehind = (isThere: boolean) => {
  const root = useNavigation().getParent();
  useEffect(() => {
    if (isThere) return;
    const tabs = root?.getState().routes.find(({ name }) => name === RootRoute.TAB);
    const target = tabs?.state?.key;
    if (target) root?.dispatch({ ...CommonActions.preload(TabRoute.HOME_STACK), target });
  }, [root, isThere]);
};

/** Leads into a class that is about to begin. */
export const LiveClassReadyScreen = ({ notification, close }: NotificationScreenProps) => {
  const { t } = useTranslation();
  const { openClassSlides } = useOpenClassSlides();
  const { liveClassScheduleId, courseThumbnail, classTitle, courseDescription } = notification;
  const [isPictureLost, setPictureLost] = useState(false);
  const liveClasses = useAtomValue(liveClassesStateAtom)?.state.liveClasses;
  const actions = useAtomValue(liveClassesDispatchAtom);
  useHomeBehind(!!actions);
  const liveClass = liveClasses?.find(({ id }) => id === liveClassScheduleId);
  const isMissing = !!liveClasses && !liveClass;
  // Safari opens no meeting that must be asked for after the press.
  const isMeetingMissing = !isMissing && !liveClass?.classroomUrl;
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (isMeetingMissing) void actions?.fetchLiveClasses(false).then((found) => setFailed(!found));
  }, [actions, isMeetingMissing]);
  const isUnknown = !liveClasses && hasFailed;
  useEffect(() => {
    if (isUnknown) showFailure();
  }, [isUnknown]);

  const [join, isJoining] = useOnce(async () => {
    const id = liveClassScheduleId;
    if (!actions || !id) return;
    try {
      // The class counts, not whether its reminder could be taken away.
      await actions.joinLiveClass(id).catch(() => actions.rejoinLiveClass(id));
      close();
    } catch (error) {
      log.error(FAILED, error);
      showAlert(FAILED);
    }
  });

  return (
    <MessageScreen
      picture={
        !!courseThumbnail &&
        !isPictureLost && (
          <Image
            aria-hidden
            source={{ uri: courseThumbnail }}
            onError={() => setPictureLost(true)}
            style={styles.picture}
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
          <BodyText color={Colors.secondary} centred>
            {t('studybundle.liveClasses.viewClassSlides')}
          </BodyText>
        </Pressable>
      )}
    </MessageScreen>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.618, backgroundColor: Colors.surface },
  slides: { alignSelf: 'center', padding: space.s, minHeight: 44, justifyContent: 'center' },
});
