import { HomeSectionType, type HomeSectionProps } from '../home/section-type';
import { MeasuredSection } from '../ui/section/MeasuredSection';
import { useIsPCRevampBetaTester, useKravelConfigContext, useProfileContext } from '../session';
import { LiveClassRevampSection } from './group/LiveClassRevampSection';
import { LegacyLiveClassSection } from './legacy/LegacyLiveClassSection';
import { LiveClassSchedule } from './schedule/LiveClassSchedule';
import { LiveClassProvider } from './state/LiveClassProvider';

/** The home's section for live classes, in the old or the new layout. */
export const LiveClassSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { isPCRevampUser } = useIsPCRevampBetaTester();
  const { liveClassOnboardingEnabled } = useKravelConfigContext();
  const { id, lcOnboardingTaken } = useProfileContext().profile;
  // `lcOnboardingTaken` is also missing while the profile is loading, so `id` shows whether the profile has
  // loaded.
  const isNew = !!isPCRevampUser && !!liveClassOnboardingEnabled && !!id && !lcOnboardingTaken;
  return (
    <LiveClassProvider>
      <MeasuredSection section={HomeSectionType.LIVECLASS} updateSectionY={updateSectionY}>
        {isPCRevampUser ? <LiveClassRevampSection isNew={isNew} /> : <LegacyLiveClassSection />}
        {/* The schedule is outside both layouts, so that it doesn't close when the layout changes. */}
        {!isNew && <LiveClassSchedule />}
      </MeasuredSection>
    </LiveClassProvider>
  );
};
