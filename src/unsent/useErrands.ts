import { useConfigContext } from '../config';
import { useLoginContext } from '../session';
import type { Errand, ErrandOf } from './errands';
import { hold, send } from './sending';

export const useSender = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  return user ? { config, ...user } : undefined;
};

/** For all that a student does and that the school must hear of, see errands.ts. */
export const useErrands = () => {
  const sender = useSender();
  return {
    /** Has the device keep it until the screen sends it, or closes with the app. */
    hold: (errand: Errand) => {
      if (sender) hold(sender, errand);
    },
    /** Gives the answer. Without one the errand is kept and repeated, and the student has been told. */
    send: async <Type extends Errand['type']>(errand: { type: Type } & ErrandOf<Type>) =>
      sender && send<Type>(sender, errand),
  };
};
