import constate from 'constate';
import { useSetAtom } from 'jotai';
import { useEffect, useMemo, useRef, useState } from 'react';
import { showFailure } from '@talkvane/components';
import { reportError } from '@talkvane/platform';
import { FREE_FORM_LESSON_UUID } from '@talkvane/shared-types';
import { isWebPlatform } from '@talkvane/themes';
import { useOnce, useSteady, useSteadyActions } from '@talkvane/utils';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { useConfigContext } from '../../config';
import { useErrands } from '../../unsent/useErrands';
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
import { liveClassesDispatchAtom, liveClassesStateAtom } from './cells';
import { useClassList } from './useClassList';
import { useClassNews } from './useClassNews';

/** So long the chosen lesson is seen to be chosen. */
const CHOICE_SHOWN_MS = 1000;
/** A slow reminder keeps nobody out of a class. */
const REMINDER_PATIENCE_MS = 700;

const useLiveClasses = () => {
  const { classroomMeetingHost } = useConfigContext().config;
  const api = useLiveClassApi();
  const { state, list } = useClassList(api);
  const { liveClasses } = state;
  useClassNews(state.status);
  const { send } = useErrands();
  const { joinMeeting } = useZoom();
  const { logLFA } = useAnalytics();
  const { lessonsWithFreeTopic, remove: removeLessons } = useLessonsWithFreeTopic();
  const [selectedPrivateClassLessonId, setLessonId] = useState<number | null>(null);
  const choiceTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(choiceTimer.current), []);

  const findIn = (classes: LiveClass[] | null | undefined, id: number) =>
    classes?.find((liveClass) => liveClass.id === id);
  /** Word that a class is ready can come before the list, or before its meeting is there. */
  const findWithMeeting = async (id: number) => {
    const held = findIn(liveClasses, id);
    return held?.classroomUrl ? held : findIn((await list.load(false))?.liveClasses, id);
  };

  /** One request at a time: two presses are one booking. */
  const [book, isBooking] = useOnce(async (liveClassId: number, send: () => Promise<unknown>) => {
    try {
      await send();
    } catch (error) {
      // The booking may stand, and only its answer have been lost.
      if (await list.isBookedAfterAll(liveClassId)) return;
      showFailure();
      throw error;
    }
    list.settle(liveClassId, LiveClassStatusType.SIGNED_UP);
  });

  /** To the school, whoever still has the reminder never came. */
  const removeReminder = async ({ reminderId }: LiveClass) => {
    if (!reminderId) return;
    const patience = new Promise((done) => setTimeout(done, REMINDER_PATIENCE_MS));
    await Promise.race([send({ type: 'Deletion', id: reminderId }), patience]);
  };

  const markJoined = (liveClassId: number) => {
    list.settle(liveClassId, LiveClassStatusType.JOINED);
    logLFA(AnalyticsEvent.LFA_PC_JOINED);
  };

  const actions = useSteadyActions({
    fetchLiveClasses: list.load,

    /** Settles when the school has answered, and never rejects. */
    signupToPrivateClass: (request: PrivateSignup) =>
      book(request.liveClassId, () => api.signupToPrivateClass(request)).catch(reportError),
    signupToGroupLiveClass: (liveClassId: number, courseId: number) =>
      book(liveClassId, () => api.signupToGroupLiveClass(liveClassId, courseId)),

    joinLiveClass: async (liveClassId: number) => {
      const liveClass = await findWithMeeting(liveClassId);
      if (!liveClass) throw new Error('Live class does not exist');
      // A class that can't be entered must not count as joined.
      const meeting = parseLiveClassUserAndURL(liveClass, classroomMeetingHost);
      if (isWebPlatform) {
        // Safari opens no tab once a request lies between it and the press.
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
      list.show(liveClassId, LiveClassStatusType.SIGNUP_CONFIRM),
    hideConfirmSignupWithLiveClassId: (liveClassId: number) => list.show(liveClassId, null),

    startLessonSelection: (liveClassId: number) => {
      const lessons = lessonsWithFreeTopic?.filter(({ uuid }) => uuid !== FREE_FORM_LESSON_UUID);
      const onlyLesson = lessons?.length === 1 ? lessons[0] : undefined;
      setLessonId(onlyLesson?.id ?? null);
      list.show(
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
        list.show,
        CHOICE_SHOWN_MS,
        liveClassId,
        LiveClassStatusType.SIGNUP_CONFIRM,
      );
    },
    cancelSignupWithLiveClassId: (liveClassId: number) => {
      list.show(liveClassId, null);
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
  return useSteady({
    state: useSteady({ liveClasses, status: state.status }),
    groupClasses,
    privateClasses,
    // A list that comes meanwhile takes the question away, but no other class can be booked yet.
    hasConfirmationSignup:
      isBooking || !!isSomeClassOnStatus(liveClasses, LiveClassStatusType.SIGNUP_CONFIRM),
    selectedPrivateClassLessonId,
    ...actions,
  });
};

/**
 * The student's live classes, from the sign-up to the meeting. Mounted by the home's section alone;
 * other screens reach it through the cells beside this file.
 */
export const [LiveClassProvider, useLiveClassContext] = constate(useLiveClasses);
