import { useNavigation } from '@react-navigation/native';
import { SelectTeacherTypeBanner } from '@talkvane/live-class-onboarding';
import { LCOnboardingTrackEvent } from '@talkvane/shared-types';
import { useAnalytics } from '../../analytics';
import { RootRoute } from '../../navigation/routes';
import { useProfileContext } from '../../session';
import { isClassStep } from '../data/live-class';
import { LiveClassesRoute } from '../routes';
import { useLiveClassContext } from '../state/LiveClassProvider';

/** The preferred kind of teacher, native or bilingual. Hidden while a sign-up or a class is under way. */
export const LiveClassTeacherTypeBanner = () => {
  const { navigate } = useNavigation();
  const { log } = useAnalytics();
  const { bilingualEnabled, preferredTeacherType } = useProfileContext().profile;
  const { privateClasses, groupClasses } = useLiveClassContext();
  const isAnyUnderWay = [...privateClasses, ...groupClasses].some(({ liveClassStatus }) =>
    isClassStep(liveClassStatus),
  );
  if (!bilingualEnabled || isAnyUnderWay) return null;
  return (
    <SelectTeacherTypeBanner
      selectedTeacherType={preferredTeacherType}
      onChangePress={() => {
        void log(LCOnboardingTrackEvent.LC_CHANGE_TYPE_OF_TEACHER_CLICK);
        navigate(RootRoute.LIVE_CLASSES, { screen: LiveClassesRoute.SET_TEACHER_TYPE });
      }}
    />
  );
};
