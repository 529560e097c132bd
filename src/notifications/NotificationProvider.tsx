import { useOnAppResume } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import constate from 'constate';
import { path } from '@talkvane/services';
import { useSteady } from '@talkvane/utils';
import { useConfigContext } from '../config';
import { useLoginContext } from '../session';
import type { UserNotification } from './notification';

const PAGE_SIZE = 20;
const NONE: UserNotification[] = [];

type ListReply = {
  /** The second element is the list; the first has no use. */
  notifications?: [unknown, UserNotification[]?];
  pages: number;
  notiCnt: number;
  unreadCnt: number;
};

export const useNotificationApi = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  return {
    getPaginatedNotifications: async (sort = 'CREATEDDATE', page: number, size: number) => {
      const { data } = await axios.get<ListReply>(
        `${config.kravelServiceUrl}/notifications/${user?.id}/${page}/${size}/${sort}`,
      );
      return {
        currentPage: page,
        notifications: data.notifications?.[1] ?? [],
        pages: data.pages,
        notificationCount: data.notiCnt,
        unreadCount: data.unreadCnt,
      };
    },
    setDeleteFlag: (id: number) =>
      axios.put(config.kravelServiceUrl + path('/notifications/delete', id, user?.id ?? '')),
  };
};

const useNotifications = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  const { getPaginatedNotifications } = useNotificationApi();

  const { data, refetch } = useQuery({
    queryKey: ['notifications', user?.id],
    queryFn: () => getPaginatedNotifications(undefined, 1, PAGE_SIZE),
    enabled: !!user,
    refetchInterval: config.notificationPollingMs,
  });
  useOnAppResume(() => {
    if (user) refetch();
  });

  return useSteady({
    notifications: data?.notifications ?? NONE,
    unreadCount: data?.unreadCount ?? 0,
  });
};

/** Keeps the newest notifications and the number of unread ones for the whole app. */
export const [NotificationProvider, useNotificationContext] = constate(useNotifications);
