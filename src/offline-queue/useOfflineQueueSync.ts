import { useToastMessage } from '@talkvane/components';
import { backoffDelay, useUnsaved } from '@talkvane/platform';
import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { onSendResult, pendingStatus, sendAll } from './send';
import { useSender } from './useOfflineQueue';
import { useOfflineQueueResults } from './useOfflineQueueResults';

/** The pause before the first retry. It is short, because most failures are brief. */
const FIRST_PAUSE_MS = 1000;

/**
 * Sends pending items when the app starts, resumes or reconnects, and retries with backoff. Also sends the
 * items of open screens when the app goes to the background. Otherwise, a killed app could report a lesson a
 * day late, and so break the student's streak.
 */
export const useOfflineQueueSync = () => {
  const { t } = useTranslation();
  const { showToast } = useToastMessage();
  const sender = useSender();
  const handleResult = useOfflineQueueResults();
  /** Whether the student has been warned that closing the page would lose items. */
  const wasMemoryOnly = useRef(false);
  const [isMemoryOnly, setMemoryOnly] = useState(false);
  useUnsaved(isMemoryOnly);

  const checkPending = useEffectEvent(async () => {
    const pending = sender ? await pendingStatus(sender) : { count: 0, isMemoryOnly: false };
    if (pending.isMemoryOnly !== wasMemoryOnly.current) {
      wasMemoryOnly.current = pending.isMemoryOnly;
      setMemoryOnly(pending.isMemoryOnly);
      const message = t(pending.isMemoryOnly ? 'vtapp.lessons.keepOpen' : 'vtapp.lessons.mayClose');
      showToast({ message, type: pending.isMemoryOnly ? 'warning' : 'success' });
    }
    return pending;
  });
  const send = useEffectEvent(
    async (isLastChance: boolean) => sender && sendAll(sender, isLastChance),
  );
  const onResult = useEffectEvent(handleResult);

  const personId = sender?.id;
  useEffect(() => {
    if (!personId) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let attempts = 0;

    const scheduleRetry = async () => {
      const pending = await checkPending();
      if (pending.count && !isOver)
        timer ??= setTimeout(flush, backoffDelay(attempts, FIRST_PAUSE_MS));
      return pending;
    };
    const flush = async (isLastChance = false) => {
      clearTimeout(timer);
      timer = undefined;
      attempts += 1;
      await send(isLastChance);
      await scheduleRetry();
    };
    /** Sends at once and restarts the backoff, because the reason for earlier failures may be gone. */
    const flushNow = (isLastChance?: boolean) => {
      attempts = 0;
      void flush(isLastChance);
    };

    flushNow();
    const unsubscribe = onSendResult(async (result) => {
      if (result.status === 'pending' && result.isAwaited) {
        clearTimeout(timer);
        timer = undefined;
        attempts = 1;
      }
      onResult(result, (await scheduleRetry()).isMemoryOnly);
    });
    const unsubscribeOnline = onlineManager.subscribe((isOnline) => isOnline && flushNow());
    const appStateListener = AppState.addEventListener('change', (state) => {
      if (state === 'active' || state === 'background') flushNow(state === 'background');
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
      unsubscribe();
      unsubscribeOnline();
      appStateListener.remove();
    };
  }, [personId]);
};
