import type { ComponentType } from 'react';
import { MyCoachBannerSection } from '../my-coach/MyCoachBannerSection';
import { InvitationsSection } from './banners/InvitationsSection';
import { LiveClassSection } from '../live-classes/LiveClassSection';
import { LFABanner } from './LFABanner';
import { LessonsSection } from './lessons/LessonsSection';
import { LevelExamReadySection } from './level/LevelExamReadySection';
import { LevelStatusSection } from './level/LevelStatusSection';
import { PracticeSection } from '../practice/PracticeSection';
import type { HomeSectionProps } from './section-type';

type HomeSection = {
  Section: ComponentType<HomeSectionProps>;
  /** Free access is a plan of its own; without this everyone has the section. */
  plan?: 'full' | 'free';
  /** Out of sight at first, so it may be drawn after the others. */
  isFarBelow?: boolean;
};

/**
 * The home from top to bottom. A section decides itself whether it has anything to show, keeps its
 * content in one outer view and brings its own loading and failed states.
 */
export const homeSections: HomeSection[] = [
  { Section: LevelExamReadySection, plan: 'full' },
  { Section: InvitationsSection, plan: 'full' },
  { Section: LevelStatusSection, plan: 'full' },
  { Section: LFABanner, plan: 'free' },
  { Section: MyCoachBannerSection },
  { Section: LiveClassSection },
  { Section: LessonsSection },
  { Section: PracticeSection, isFarBelow: true },
];
