import * as components from '@talkvane/components';

const { resolveDirectImport } = require('../../scripts/direct-imports') as {
  resolveDirectImport: (request: string) => string | undefined;
};

/** The components that the school's web portals import from this package. */
const portalImports = `
  Card CertificateCard CircularProgress DropdownInputType DropdownMenu ErrorMessageBox FormFooter
  InputPicker LevelBadge LevelCircularProgress LevelProgressBarItem LevelTestCard NavItem NavLink
  VTModalWithinContext VTTag PageHeader PageSection PageSectionHeader PaginationButtons PanelLayout
  PanelSlider PrismicRichText ProgressBar ReferralBanner SearchInput SectionPlaceholder
  SectionPlaceholderType SelectDropdownInput SelectInput SloganBanner StatsCard Stepper Tabs
  TextInputWithLink TextWithLoading ToastDefault Tooltip TopMenu calendarLocales
  calendarLocalesShortWeek useModal usePrismicQuery
  CertificatesCarousel ContactUsForm LevelProgress LevelTestsCarousel LicenseHistoryList
  NumberedInstructionsList OnboardingBanner PlatformTourModal RadioList ViewGradiantBackground
  StudentAssignmentForm SuccessMessage WarnMessage ToggleButtonPaginatedGrid`
  .trim()
  .split(/\s+/);

test('the package exports every component that the web portals import', () => {
  expect(portalImports.filter((name) => !(name in components))).toEqual([]);
});

test('builds load each export from its own file instead of the whole package', () => {
  const fromIndex = Object.keys(components).filter(
    (name) => !/packages\/.+(?<!index)$/.test(resolveDirectImport(`@talkvane/components?${name}`)!),
  );
  expect(fromIndex).toEqual([]);
});
