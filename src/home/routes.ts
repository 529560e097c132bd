export const HomeRoute = {
  HOME: 'Home',
  INDUSTRY_SELECTOR: 'IndustrySelector',
  PLATFORM_TOUR: 'PlatformTour',
} as const;

export type HomeParams = {
  /** The home scrolls to this section, such as "lesson", and then resets the parameter to `null`. */
  Home: { goToSection?: string | null } | undefined;
  IndustrySelector: undefined;
  PlatformTour: undefined;
};
