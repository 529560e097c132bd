import axios from 'axios';
import { asList, asRecord, path } from '@talkvane/services';
import { useConfigContext } from '../config';
import { useLoginContext } from '../session';
import type { NotificationPage, UserNotification } from './notification';

type ListResponse = {
  /** The second element is the list of notifications. The first element is unused. */
  notifications?: [unknown, UserNotification[]?];
  pages?: number;
  notiCnt?: number;
  unreadCnt?: number;
};

export const useNotificationApi = () => {
  const { kravelServiceUrl, notificationServiceUrl } = useConfigContext().config;
  const personId = useLoginContext().user?.id ?? '';
  return {
    getPaginatedNotifications: async (
      sort = 'CREATEDDATE',
      page: number,
      size: number,
    ): Promise<NotificationPage> => {
      const url = kravelServiceUrl + path('/notifications', personId, page, size, sort);
      const response = (await axios.get<ListResponse>(url)).data;
      const {
        notifications,
        pages = 0,
        notiCnt = 0,
        unreadCnt = 0,
      } = asRecord(response, 'notifications', 'pages', 'unreadCnt');
      return {
        currentPage: page,
        notifications: asList(notifications?.[1] ?? [], 'id'),
        pages,
        notificationCount: notiCnt,
        unreadCount: unreadCnt,
      };
    },
    getNotificationById: async (id: number | undefined) => {
      if (!id) return null;
      const url = notificationServiceUrl + path('/notifications', id);
      return asRecord((await axios.get<UserNotification>(url)).data, 'id');
    },
    setReadDate: (id: number) =>
      axios.post(kravelServiceUrl + path('/notifications/confirm', personId, id)),
  };
};
