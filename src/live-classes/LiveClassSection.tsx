import { HomeSectionType, type HomeSectionProps } from '../home/section-type';
import { MeasuredSection } from '../ui/section/MeasuredSection';
import { useIsPCRevampBetaTester, useKravelConfigContext, useProfileContext } from '../session';
import { LiveClassRevampSection } from './group/LiveClassRevampSection';
import { LegacyLiveClassSection } from './legacy/LegacyLiveClassSection';
import { LiveClassSchedule } from './schedule/LiveClassSchedule';
import { LiveClassProvider } from './state/LiveClassProvider';

/** The home's live classes, in the old or the new layout. Keeps their state up to date while mounted. */
export const LiveClassSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { isPCRevampUser } = useIsPCRevampBetaTester();
  const { liveClassOnboardingEnabled } = useKravelConfigContext();
  const { id, lcOnboardingTaken } = useProfileContext().profile;
  // Checks `id`, because `lcOnboardingTaken` is also missing while the profile is loading.
  const isNew = !!isPCRevampUser && !!liveClassOnboardingEnabled && !!id && !lcOnboardingTaken;
  return (
    <LiveClassProvider>
      <MeasuredSection section={HomeSectionType.LIVECLASS} updateSectionY={updateSectionY}>
        {isPCRevampUser ? <LiveClassRevampSection isNew={isNew} /> : <LegacyLiveClassSection />}
        {/* The schedule is outside both layouts, so that it stays open when the new layout appears. */}
        {!isNew && <LiveClassSchedule />}
      </MeasuredSection>
    </LiveClassProvider>
  );
};
