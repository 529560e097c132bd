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
  /** The only plan that has this section. `free` stands for free access. */
  plan?: 'full' | 'free';
  /** Whether the section is invisible before the student scrolls, so that it can render after the others. */
  isBelowFold?: boolean;
};

/**
 * The home's sections from top to bottom. Each one decides whether it renders anything, and wraps its content
 * in a single view. Each one also has its own loading and error states.
 */
export const homeSections: HomeSection[] = [
  { Section: LevelExamReadySection, plan: 'full' },
  { Section: InvitationsSection, plan: 'full' },
  { Section: LevelStatusSection, plan: 'full' },
  { Section: LFABanner, plan: 'free' },
  { Section: MyCoachBannerSection },
  { Section: LiveClassSection },
  { Section: LessonsSection },
  { Section: PracticeSection, isBelowFold: true },
];
