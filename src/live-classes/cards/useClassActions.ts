import { showFailure } from '@talkvane/components';
import { reportError } from '@talkvane/platform';
import { useOnce } from '@talkvane/utils';
import type { LiveClass } from '../data/live-class';
import { useLiveClassContext } from '../state/LiveClassProvider';
import { itemStatusOf } from './card-step';

/** What the cards' buttons do. Those that take their time give a promise, which never rejects. */
export const useClassActions = () => {
  const live = useLiveClassContext();
  const enterAgain = (id: number) =>
    live.rejoinLiveClass(id).catch((error) => {
      reportError(error);
      showFailure();
    });

  const [join] = useOnce((id: number) =>
    // A reminder that can't be taken away must keep nobody out of a class that is on.
    live.joinLiveClass(id).catch((error) => {
      reportError(error);
      return enterAgain(id);
    }),
  );
  const [rejoin] = useOnce(enterAgain);

  return {
    join,
    rejoin,
    askToSignUp: live.showConfirmSignupWithLiveClassId,
    cancelSignUp: live.hideConfirmSignupWithLiveClassId,
    signUp: ({ id, courseId }: LiveClass) =>
      live.signupToGroupLiveClass(id, courseId).catch(reportError),
    itemStatusOf: (liveClass: LiveClass) => itemStatusOf(liveClass, live.hasConfirmationSignup),
  };
};
