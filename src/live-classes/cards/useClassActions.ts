import { reportAndShow } from '@talkvane/components';
import { reportError } from '@talkvane/platform';
import type { LiveClass } from '../data/live-class';
import { useLiveClassContext } from '../state/LiveClassProvider';
import { itemStatusOf } from './card-step';

/** What the cards' buttons do. Those that take their time give a promise, which never rejects. */
export const useClassActions = () => {
  const live = useLiveClassContext();
  const rejoin = (id: number) => live.rejoinLiveClass(id).catch(reportAndShow);
  // A reminder that can't be taken away must keep nobody out of a class that is on.
  const join = (id: number) =>
    live.joinLiveClass(id).catch((error) => {
      reportError(error);
      return rejoin(id);
    });

  return {
    join,
    rejoin,
    /** What a group class's card is given beside its texts. */
    cardProps: (liveClass: LiveClass) => {
      const { id, courseId } = liveClass;
      return {
        itemStatus: itemStatusOf(liveClass, live.hasConfirmationSignup),
        onSignup: () => live.showConfirmSignupWithLiveClassId(id),
        onSignupCancel: () => live.hideConfirmSignupWithLiveClassId(id),
        onSignupConfirm: () => live.signupToGroupLiveClass(id, courseId).catch(reportError),
        onJoin: () => join(id),
        onRejoin: () => rejoin(id),
      };
    },
  };
};
