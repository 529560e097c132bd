import { useToastMessage } from '@talkvane/components';
import { pauseAfter, useUnsaved } from '@talkvane/platform';
import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { followErrands, leftOf, sendAll } from './sending';
import { useErrandNews } from './useErrandNews';
import { useSender } from './useErrands';

/** Most failures are over in a moment, and the student may be about to close the app. */
const FIRST_PAUSE_MS = 1000;

/**
 * Sends what the school hasn't heard of: at the start, when the student returns or is online again, and in
 * growing pauses while some of it is left. An app that goes to the background may be at its end, so all has to
 * go then: the school dates a lesson by its report, and tomorrow's breaks a streak.
 */
export const useUnsentWork = () => {
  const { t } = useTranslation();
  const { showToast } = useToastMessage();
  const sender = useSender();
  const follow = useErrandNews();
  /** What is left would go with this page, and the student knows. */
  const wasFleeting = useRef(false);
  const [isFleeting, setFleeting] = useState(false);
  useUnsaved(isFleeting);

  const look = useEffectEvent(async () => {
    const left = sender ? await leftOf(sender) : { count: 0, isFleeting: false };
    if (left.isFleeting !== wasFleeting.current) {
      wasFleeting.current = left.isFleeting;
      setFleeting(left.isFleeting);
      const message = t(left.isFleeting ? 'vtapp.lessons.keepOpen' : 'vtapp.lessons.mayClose');
      showToast({ message, type: left.isFleeting ? 'warning' : 'success' });
    }
    return left;
  });
  const send = useEffectEvent(async (isLast: boolean) => sender && sendAll(sender, isLast));
  const hear = useEffectEvent(follow);

  const personId = sender?.id;
  useEffect(() => {
    if (!personId) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let rounds = 0;

    const goOnLater = async () => {
      const left = await look();
      if (left.count && !isOver) timer ??= setTimeout(go, pauseAfter(rounds, FIRST_PAUSE_MS));
      return left;
    };
    const go = async (isLast = false) => {
      clearTimeout(timer);
      timer = undefined;
      rounds += 1;
      await send(isLast);
      await goOnLater();
    };
    /** Whatever it was that failed, it may be over. */
    const goAnew = (isLast?: boolean) => {
      rounds = 0;
      void go(isLast);
    };

    goAnew();
    const following = followErrands(async (news) => {
      if (news.became === 'unsent' && news.isAwaited) {
        clearTimeout(timer);
        timer = undefined;
        rounds = 1;
      }
      hear(news, (await goOnLater()).isFleeting);
    });
    const connection = onlineManager.subscribe((isOnline) => isOnline && goAnew());
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active' || state === 'background') goAnew(state === 'background');
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
      following();
      connection();
      returns.remove();
    };
  }, [personId]);
};
