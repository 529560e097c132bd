import * as kit from '@talkvane/components';

const { resolveDirectImport } = require('../../scripts/direct-imports') as {
  resolveDirectImport: (request: string) => string | undefined;
};

/** The components that the school's web portals import from the kit. */
const composites = `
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

test('the kit exports every component that the web portals import', () => {
  expect(composites.filter((name) => !(name in kit))).toEqual([]);
});

test('builds import each name from its own file instead of the whole kit', () => {
  const fromIndex = Object.keys(kit).filter(
    (name) => !/packages\/.+(?<!index)$/.test(resolveDirectImport(`@talkvane/components?${name}`)!),
  );
  expect(fromIndex).toEqual([]);
});
