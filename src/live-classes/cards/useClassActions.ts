import { reportAndShowError } from '@talkvane/components';
import { PopupBlockedError, reportError } from '@talkvane/platform';
import type { LiveClass } from '../data/live-class';
import { useLiveClassContext } from '../state/LiveClassProvider';
import { itemStatusOf } from './card-step';

/** The actions of the cards' buttons. Asynchronous ones return a promise that never rejects. */
export const useClassActions = () => {
  const live = useLiveClassContext();
  const rejoin = (id: number) => live.rejoinLiveClass(id).catch(reportAndShowError);
  // If joining fails, opens the meeting anyway, so that a failed request doesn't keep the student out.
  const join = (id: number) =>
    live.joinLiveClass(id).catch((error) => {
      // The browser would block a second tab, too.
      if (error instanceof PopupBlockedError) return reportAndShowError(error);
      reportError(error);
      return rejoin(id);
    });

  return {
    join,
    rejoin,
    /** The props that a group class's card needs besides its texts. */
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
