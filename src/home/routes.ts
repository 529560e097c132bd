export const HomeRoute = {
  HOME: 'Home',
  INDUSTRY_SELECTOR: 'IndustrySelector',
  PLATFORM_TOUR: 'PlatformTour',
} as const;

export type HomeParams = {
  /** Scrolls to a section, such as "lesson". Reset to `null` afterwards. */
  Home: { goToSection?: string | null } | undefined;
  IndustrySelector: undefined;
  PlatformTour: undefined;
};
