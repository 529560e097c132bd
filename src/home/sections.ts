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
  /** If set, only students with this plan see the section. `free` stands for free access. */
  plan?: 'full' | 'free';
  /** Students see this section only after they have scrolled, so the home renders it after the others. */
  isBelowFold?: boolean;
};

/**
 * The home's sections from top to bottom. Each section has its own loading and error states, and renders
 * nothing if the student doesn't need it.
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
