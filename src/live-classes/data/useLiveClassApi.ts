import { useConfigContext } from '../../config';
import { useFetchPromise, useLoginContext } from '../../session';
import { combineLiveClassesByType } from './live-class';
import { LiveClassDao, type PrivateSignup } from './LiveClassDao';

/** The live classes of the signed-in student. */
export const useLiveClassApi = () => {
  const { config } = useConfigContext();
  const personId = useLoginContext().user?.id;
  const [{ loading }, fetchLiveClasses] = useFetchPromise(async (getNextClasses: boolean) => {
    if (!personId) throw new Error('Invalid params');
    return combineLiveClassesByType(
      await Promise.all([
        getNextClasses ? LiveClassDao.fetchNextLiveClasses(config, personId) : [],
        LiveClassDao.fetchCurrentLiveClasses(config, personId),
        LiveClassDao.fetchInProgressLiveClasses(config, personId),
      ]),
    );
  });
  return {
    liveClassesLoading: loading,
    /** Collects them from the school's lists; resolves to nothing when it fails. */
    fetchLiveClasses,
    signupToPrivateClass: (request: PrivateSignup) =>
      LiveClassDao.signupToPrivateClass(config, request),
    signupToGroupLiveClass: async (liveClassId: number, courseId: number) => {
      if (!personId) throw new Error('Invalid params');
      return LiveClassDao.signupToGroupLiveClass(config, personId, liveClassId, courseId);
    },
  };
};
