export const HomeRoute = {
  HOME: 'Home',
  INDUSTRY_SELECTOR: 'IndustrySelector',
  PLATFORM_TOUR: 'PlatformTour',
} as const;

export type HomeParams = {
  /** Opens at a section, such as "lesson"; null once it has. */
  Home: { goToSection?: string | null } | undefined;
  IndustrySelector: undefined;
  PlatformTour: undefined;
};
