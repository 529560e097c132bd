import { announce } from '@talkvane/platform';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsGamificationEnabled, useRefreshGame } from '../../gamification';
import { useNotificationContext } from '../../notifications/NotificationProvider';
import { useUserProgressContext } from '../../session';
import { LiveClassesStatus } from '../data/live-class';

const { CLASS_READY, JOINED } = LiveClassesStatus;

/**
 * What a class changes outside of its card: a notification comes when a teacher waits and goes when
 * the student joins; a class that is over counts and earns points, and its teacher writes.
 */
export const useClassNews = (status: LiveClassesStatus) => {
  const { t } = useTranslation();
  const { resetNotifications } = useNotificationContext();
  const { updateUserProgress } = useUserProgressContext();
  const isGameOn = useIsGamificationEnabled();
  const refreshGame = useRefreshGame();
  const queries = useQueryClient();
  const before = useRef(status);

  const follow = useEffectEvent((from: LiveClassesStatus) => {
    if (from === status) return;
    if ([CLASS_READY, JOINED].some((one) => one === from || one === status)) resetNotifications();
    if (status === CLASS_READY) announce(t('vtapp.studybundle.gc.joinClassMsg'));
    if (from !== JOINED) return;
    void updateUserProgress();
    if (isGameOn) refreshGame();
    void queries.invalidateQueries({ queryKey: ['private-class-lesson'] });
  });
  useEffect(() => {
    follow(before.current);
    before.current = status;
  }, [status]);
};
