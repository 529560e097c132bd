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
  // Requires `id`, because it is unknown whether the student is new until the profile has loaded.
  const isNew = !!isPCRevampUser && !!liveClassOnboardingEnabled && !!id && !lcOnboardingTaken;
  return (
    <LiveClassProvider>
      <MeasuredSection section={HomeSectionType.LIVECLASS} updateSectionY={updateSectionY}>
        {isPCRevampUser ? <LiveClassRevampSection isNew={isNew} /> : <LegacyLiveClassSection />}
        {/* Outside both layouts, so that an open schedule stays open when the new layout appears. */}
        {!isNew && <LiveClassSchedule />}
      </MeasuredSection>
    </LiveClassProvider>
  );
};
