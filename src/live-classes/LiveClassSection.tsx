import { HomeSectionType, type HomeSectionProps } from '../home/section-type';
import { SectionPlace } from '../ui/section/SectionPlace';
import { useIsPCRevampBetaTester, useKravelConfigContext, useProfileContext } from '../session';
import { LiveClassRevampSection } from './group/LiveClassRevampSection';
import { LegacyLiveClassSection } from './legacy/LegacyLiveClassSection';
import { LiveClassSchedule } from './schedule/LiveClassSchedule';
import { LiveClassProvider } from './state/LiveClassProvider';

/** The home's live classes. They are followed for as long as this is there, in either layout. */
export const LiveClassSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { isPCRevampUser } = useIsPCRevampBetaTester();
  const { liveClassOnboardingEnabled } = useKravelConfigContext();
  const { id, lcOnboardingTaken } = useProfileContext().profile;
  // Without a profile nobody knows whether the student is new.
  const isNew = !!isPCRevampUser && !!liveClassOnboardingEnabled && !!id && !lcOnboardingTaken;
  return (
    <LiveClassProvider>
      <SectionPlace section={HomeSectionType.LIVECLASS} updateSectionY={updateSectionY}>
        {isPCRevampUser ? <LiveClassRevampSection isNew={isNew} /> : <LegacyLiveClassSection />}
        {/* Which layout it is may be known late. What was opened until then stays open. */}
        {!isNew && <LiveClassSchedule />}
      </SectionPlace>
    </LiveClassProvider>
  );
};
