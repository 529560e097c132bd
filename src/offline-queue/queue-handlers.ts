import { keepaliveOptions } from '@talkvane/platform';
import { path } from '@talkvane/services';
import axios from 'axios';
import type { HostsConfig } from '../config';
import type { GamificationAward } from '../gamification';
import { storeBookmark } from '../lessons/bookmarks';
import { reportPractice } from '../practice/carousel/reportPractice';
import type { IndustryTag } from '../practice/industry/industry-tags';

/** The student whose items are sent, and the addresses of the school's services. */
export type Sender = { config: HostsConfig; id: number; contactId: string };

/** An item of the persisted offline queue: something that a student did and the school must know. */
export type QueueItem =
  | { type: 'Lesson'; id: number; title?: string }
  | { type: 'Answers'; id: number }
  | { type: 'Practice'; id: number | string; title?: string; seconds?: number }
  | { type: 'Slide'; id: number | string; slide: number }
  | { type: 'Industries'; id: 'own'; tags: IndustryTag[] }
  | { type: 'Deletion'; id: number };

export type QueueItemOf<Type extends QueueItem['type']> = Extract<QueueItem, { type: Type }>;

type QueueHandler<Type extends QueueItem['type']> = {
  send: (item: QueueItemOf<Type>, sender: Sender) => Promise<unknown>;
  /**
   * Merges two items for the same thing, such as two positions in one lesson. Types with `merge` also send a
   * newer item while an older one is being sent. Other types ignore the newer item.
   */
  merge?: (pending: QueueItemOf<Type>, next: QueueItemOf<Type>) => QueueItemOf<Type>;
  /**
   * Whether to give up after refusals in three different hours. Otherwise, items are retried for at least a
   * day.
   */
  isShortLived?: boolean;
};

// A placeholder, because the school only records that the quiz was answered.
const answers = { questions: [{ answer: 'UNKNOWN', key: 'UNKNOWN', correct: true }] };

/**
 * Defines how each type of item is sent. `useOfflineQueueSync` decides when to retry, and `send.ts` when to
 * give up. Sending an item twice changes nothing at the school.
 */
export const queueHandlers = {
  /** A finished lesson. The school counts it on the day on which it arrives. The response is an award. */
  Lesson: {
    send: async ({ id }, { config, id: personId }) => {
      const url = config.kravelServiceUrl + path('/progress/finalize/lesson', personId, id);
      return (await axios.post<GamificationAward>(url, undefined, keepaliveOptions)).data;
    },
  },
  /** An answered quiz. The response says whether to offer the mid-level test. */
  Answers: {
    send: async ({ id }, { config, id: personId }) => {
      const url = config.kravelServiceUrl + path('/course/assessment', personId, id);
      await axios.post(url, answers, keepaliveOptions);
      return (await axios.get<{ showMidLevelTest?: boolean } | null>(url)).data;
    },
  },
  /** A finished practice activity. */
  Practice: {
    send: ({ id, seconds }, sender) => reportPractice(sender, id, true, seconds),
  },
  /** The slide at which a lesson continues. It only moves forward. */
  Slide: {
    send: ({ id: courseId, slide }, { config, id: personId }) =>
      storeBookmark({ host: config.kravelServiceUrl, personId, courseId }, slide),
    merge: (pending, next) => (next.slide > pending.slide ? next : pending),
  },
  /** All industries that the student has chosen. */
  Industries: {
    send: ({ tags }, { config, contactId }) => {
      const body = { tagNames: tags.map(({ name }) => name), tagType: 'INDUSTRY', contactId };
      return axios.post(`${config.courseServiceHost}/person-tags`, body, keepaliveOptions);
    },
    merge: (_pending, next) => next,
  },
  /**
   * Deletes a notification that the student has dealt with. Otherwise the school would count the student as
   * absent from a class, and a survey could be answered again.
   */
  Deletion: {
    send: ({ id }, { config, id: personId }) =>
      axios.put(
        config.kravelServiceUrl + path('/notifications/delete', id, personId),
        undefined,
        keepaliveOptions,
      ),
    // Gives up soon, because the school refuses to delete a notification twice. A restarting service also
    // refuses, but only for minutes.
    isShortLived: true,
  },
} satisfies { [Type in QueueItem['type']]: QueueHandler<Type> };

export type SendResponse<Type extends QueueItem['type']> = Awaited<
  ReturnType<(typeof queueHandlers)[Type]['send']>
>;

/** The handler for an item, typed so that callers can pass it an item of any type. */
export const handlerOf = ({ type }: QueueItem) =>
  queueHandlers[type] as QueueHandler<QueueItem['type']>;

export const mergeItems = (pending: QueueItem, next: QueueItem): QueueItem => {
  const { merge } = handlerOf(next);
  return merge ? merge(pending, next) : ({ ...pending, ...next } as QueueItem);
};
