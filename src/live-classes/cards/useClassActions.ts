import { reportError } from '@talkvane/platform';
import { useOnce } from '@talkvane/utils';
import { LiveClassStatusType, type LiveClass } from '../data/live-class';
import { useLiveClassContext } from '../state/LiveClassProvider';

/** What the cards' buttons do. Those that take their time give a promise, which never rejects. */
export const useClassActions = () => {
  const live = useLiveClassContext();

  const [join] = useOnce((id: number) =>
    live
      .joinLiveClass(id)
      // A reminder that can't be taken away must keep nobody out of a class that is on.
      .catch((error) => {
        reportError(error);
        return live.rejoinLiveClass(id);
      })
      .catch(reportError),
  );
  const [rejoin] = useOnce((id: number) => live.rejoinLiveClass(id).catch(reportError));

  return {
    join,
    rejoin,
    askToSignUp: live.showConfirmSignupWithLiveClassId,
    cancelSignUp: live.hideConfirmSignupWithLiveClassId,
    signUp: ({ id, courseId }: LiveClass) =>
      live.signupToGroupLiveClass(id, courseId).catch(reportError),
    /** A class's own status; without one it is locked while another asks to be confirmed. */
    itemStatusOf: ({ liveClassStatus }: LiveClass) =>
      liveClassStatus || (live.hasConfirmationSignup ? LiveClassStatusType.LOCKED : undefined),
  };
};
