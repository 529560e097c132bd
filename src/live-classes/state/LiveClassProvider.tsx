import constate from 'constate';
import { useSetAtom } from 'jotai';
import { useEffect, useMemo, useRef, useState } from 'react';
import { showErrorToast } from '@talkvane/components';
import { reportError } from '@talkvane/platform';
import { FREE_FORM_LESSON_UUID } from '@talkvane/shared-types';
import { isWebPlatform } from '@talkvane/themes';
import { useShallowMemo, useSingleFlight, useStableCallbacks } from '@talkvane/utils';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { useConfigContext } from '../../config';
import { useOfflineQueue } from '../../offline-queue/useOfflineQueue';
import {
  isSomeClassOnStatus,
  LiveClassStatusType,
  splitPrivateAndGroupClasses,
  type LiveClass,
} from '../data/live-class';
import type { PrivateSignup } from '../data/LiveClassDao';
import { useLessonsWithFreeTopic } from '../data/useLessonsWithFreeTopic';
import { useLiveClassApi } from '../data/useLiveClassApi';
import { parseLiveClassUserAndURL } from '../meeting/classroom';
import { useZoom } from '../meeting/useZoom';
import { liveClassesDispatchAtom, liveClassesStateAtom } from './atoms';
import { useClassList } from './useClassList';
import { useRefetchOnClassChange } from './useRefetchOnClassChange';

/** How long the lesson chosen for a private class is highlighted before the sign-up continues. */
const CHOICE_SHOWN_MS = 1000;
/** Limits the wait for a reminder's deletion, so that a slow request keeps nobody out of a class. */
const REMINDER_TIMEOUT_MS = 700;

const useLiveClasses = () => {
  const { classroomMeetingHost } = useConfigContext().config;
  const api = useLiveClassApi();
  const { state, list } = useClassList(api);
  const { liveClasses } = state;
  useRefetchOnClassChange(state.status);
  const { send } = useOfflineQueue();
  const { joinMeeting } = useZoom();
  const { logLFA } = useAnalytics();
  const { lessonsWithFreeTopic, remove: removeLessons } = useLessonsWithFreeTopic();
  const [selectedPrivateClassLessonId, setLessonId] = useState<number | null>(null);
  const choiceTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(choiceTimer.current), []);

  const findIn = (classes: LiveClass[] | null | undefined, id: number) =>
    classes?.find((liveClass) => liveClass.id === id);
  /**
   * Returns a class with the URL of its meeting. If the URL isn't cached, refetches the classes. After a push
   * notification, the student may join before the app has the URL.
   */
  const findWithMeeting = async (id: number) => {
    const cached = findIn(liveClasses, id);
    return cached?.classroomUrl ? cached : findIn((await list.load(false))?.liveClasses, id);
  };

  /** One request at a time, so that a double press books only one class. */
  const [book, isBooking] = useSingleFlight(
    async (liveClassId: number, send: () => Promise<unknown>) => {
      try {
        await send();
      } catch (error) {
        // The school may have booked the class, although the response was lost.
        if (await list.verifyBooking(liveClassId)) return;
        showErrorToast();
        throw error;
      }
      list.applyStatus(liveClassId, LiveClassStatusType.SIGNED_UP);
    },
  );

  /**
   * Deletes the class's reminder when the student joins, because the server would otherwise count them as
   * absent.
   */
  const removeReminder = async ({ reminderId }: LiveClass) => {
    if (!reminderId) return;
    const timeout = new Promise((done) => setTimeout(done, REMINDER_TIMEOUT_MS));
    await Promise.race([send({ type: 'Deletion', id: reminderId }), timeout]);
  };

  const markJoined = (liveClassId: number) => {
    list.applyStatus(liveClassId, LiveClassStatusType.JOINED);
    logLFA(AnalyticsEvent.LFA_PC_JOINED);
  };

  const actions = useStableCallbacks({
    fetchLiveClasses: list.load,

    /** Resolves after the server's response, and never rejects. */
    signupToPrivateClass: (request: PrivateSignup) =>
      book(request.liveClassId, () => api.signupToPrivateClass(request)).catch(reportError),
    signupToGroupLiveClass: (liveClassId: number, courseId: number) =>
      book(liveClassId, () => api.signupToGroupLiveClass(liveClassId, courseId)),

    joinLiveClass: async (liveClassId: number) => {
      const liveClass = await findWithMeeting(liveClassId);
      if (!liveClass) throw new Error('Live class does not exist');
      // Reads the meeting's URL first, because a class with an invalid URL must not count as joined.
      const meeting = parseLiveClassUserAndURL(liveClass, classroomMeetingHost);
      if (isWebPlatform) {
        // Opens the meeting before any request. Safari would block the new tab after a request.
        await joinMeeting(meeting);
        await removeReminder(liveClass);
        markJoined(liveClassId);
      } else {
        await removeReminder(liveClass);
        markJoined(liveClassId);
        await joinMeeting(meeting);
      }
    },
    rejoinLiveClass: async (liveClassId: number) =>
      joinMeeting(
        parseLiveClassUserAndURL(await findWithMeeting(liveClassId), classroomMeetingHost),
      ),

    showConfirmSignupWithLiveClassId: (liveClassId: number) =>
      list.showStep(liveClassId, LiveClassStatusType.SIGNUP_CONFIRM),
    hideConfirmSignupWithLiveClassId: (liveClassId: number) => list.showStep(liveClassId, null),

    startLessonSelection: (liveClassId: number) => {
      const lessons = lessonsWithFreeTopic?.filter(({ uuid }) => uuid !== FREE_FORM_LESSON_UUID);
      const onlyLesson = lessons?.length === 1 ? lessons[0] : undefined;
      setLessonId(onlyLesson?.id ?? null);
      list.showStep(
        liveClassId,
        onlyLesson
          ? LiveClassStatusType.SIGNUP_CONFIRM
          : LiveClassStatusType.SIGNUP_LESSON_SELECTION,
      );
    },
    selectPrivateClassLesson: (lessonId: number, liveClassId: number) => {
      setLessonId(lessonId);
      clearTimeout(choiceTimer.current);
      choiceTimer.current = setTimeout(
        list.showStep,
        CHOICE_SHOWN_MS,
        liveClassId,
        LiveClassStatusType.SIGNUP_CONFIRM,
      );
    },
    cancelSignupWithLiveClassId: (liveClassId: number) => {
      list.showStep(liveClassId, null);
      removeLessons();
    },
  });

  const publishState = useSetAtom(liveClassesStateAtom);
  const publishActions = useSetAtom(liveClassesDispatchAtom);
  useEffect(() => publishState({ state }), [state, publishState]);
  useEffect(() => {
    const { fetchLiveClasses, joinLiveClass, rejoinLiveClass } = actions;
    publishActions({ fetchLiveClasses, joinLiveClass, rejoinLiveClass });
  }, [actions, publishActions]);

  const { groupClasses, privateClasses } = useMemo(
    () => splitPrivateAndGroupClasses(liveClasses),
    [liveClasses],
  );
  return useShallowMemo({
    state: useShallowMemo({ liveClasses, status: state.status }),
    groupClasses,
    privateClasses,
    // Stays true until the server has responded to a booking, so that the other classes stay locked.
    hasConfirmationSignup:
      isBooking || !!isSomeClassOnStatus(liveClasses, LiveClassStatusType.SIGNUP_CONFIRM),
    selectedPrivateClassLessonId,
    ...actions,
  });
};

/**
 * The student's live classes, from the sign-up to the meeting. Only the home's section mounts this provider.
 * Other screens use the atoms next to this file.
 */
export const [LiveClassProvider, useLiveClassContext] = constate(useLiveClasses);
