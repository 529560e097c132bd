import * as kit from '@talkvane/components';

const { resolveDirectImport } = require('../../scripts/direct-imports') as {
  resolveDirectImport: (request: string) => string | undefined;
};

/** The composites that the school's portals take from the kit beside the app. */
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

test('portals find every composite in the kit', () => {
  expect(composites.filter((name) => !(name in kit))).toEqual([]);
});

test('a build takes each name from a file of its own, not the whole kit', () => {
  const fromIndex = Object.keys(kit).filter(
    (name) => !/packages\/.+(?<!index)$/.test(resolveDirectImport(`@talkvane/components?${name}`)!),
  );
  expect(fromIndex).toEqual([]);
});
