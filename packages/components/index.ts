import './start';

export { FullscreenConfeti } from './atoms/FullscreenConfeti';
export { ArrowButton } from './base/ArrowButton';
export { BackButton } from './base/BackButton';
export { BodyText, type BodyTextProps } from './base/BodyText';
export { ButtonSpinner } from './base/ButtonSpinner';
export { CenteredPanel } from './base/CenteredPanel';
export { Heading, type HeadingProps } from './base/Heading';
export { Loading } from './base/Loading';
export { NoPointerEventsView } from './base/NoPointerEventsView';
export { PageContent } from './base/PageContent';
export { SparePicture } from './base/SparePicture';
export { PillButton, type PillButtonProps } from './base/PillButton';
export { ToolkitProvider } from './base/ToolkitProvider';
export { VTButton, type VTButtonProps } from './base/VTButton';
export { VTText, type VTTextProps } from './base/VTText';
export { VTTextInput, type VTTextInputProps } from './base/VTTextInput';
export { isGlyphName, type GlyphName } from './icons/glyphs';
export { Icon, type IconProps } from './icons/Icon';
export { FontAwesomePro, FontAwesomeProLight, FontAwesomeProSolid } from './icons/icon-sets';
export {
  BrisolaBusinessLogo,
  BrisolaLogo,
  QuorvikBusinessLogo,
  QuorvikLogo,
  TalkvaneBusinessLogo,
  TalkvaneJuniorLogo,
  VeltranoLogo,
} from './icons/logos';
export { TalkvaneLogo, TalkvaneLogoWhite } from './icons/talkvane-logos';
export {
  BicycleIcon,
  CarIcon,
  CheckIcon,
  CrownIcon,
  LessonIcon,
  LiveIcon,
  MedalIcon,
  NoConnectionIcon,
  PracticeIcon,
  PrivateIcon,
  ToolsIcon,
} from './icons/pictures';

export { ArrowDivider } from './atoms/ArrowDivider';
export { Avatar } from './atoms/Avatar';
export { Badge } from './atoms/Badge';
export { CenteredLoading } from './atoms/CenteredLoading';
export { CircleIcon } from './atoms/CircleIcon';
export { DropdownIcon } from './atoms/DropdownIcon';
export { CheckEmojiDivider, WinkEmojiDivider } from './atoms/EmojiDivider';
export { ErrorMessage } from './atoms/ErrorMessage';
export { ErrorMessageBox } from './atoms/ErrorMessageBox';
export { ImageRetry } from './atoms/ImageRetry';
export { InfoBar } from './atoms/InfoBar';
export { InterText } from './atoms/InterText';
export { ItemNumbered } from './atoms/ItemNumbered';
export { Skeleton, SkeletonList, type SkeletonProps } from './atoms/Skeleton';
export { StepsCircles } from './atoms/StepsCircles';
export { TooltipBalloon } from './atoms/TooltipBalloon';
export { useAspectRatio, VTImage, type AspectRatio } from './atoms/VTImage';

export { CircleIconButton } from './controls/buttons/CircleIconButton';
export { FormFooter } from './controls/FormFooter';
export { HoverableButton } from './controls/buttons/HoverableButton';
export { IconButton } from './controls/buttons/IconButton';
export { LinkButton } from './controls/buttons/LinkButton';
export { LinkText } from './controls/LinkText';
export { PopupMenu } from './controls/PopupMenu';
export { RadioButton } from './controls/RadioButton';
export { Listening, RecordButton } from './controls/buttons/RecordButton';
export { Textarea } from './controls/Textarea';
export { TextInputWithLink } from './controls/TextInputWithLink';
export { ToggleButton, type ToggleButtonProps } from './controls/buttons/ToggleButton';
export { ToggleButtonGroup } from './controls/buttons/ToggleButtonGroup';
export { useBackButton } from './controls/use-back-button';
export { useDialogFocus } from './controls/use-dialog-focus';
export { VTCheckbox } from './controls/VTCheckbox';
export { VTModal, type VTModalProps } from './controls/VTModal';
export { VTTextInputSecure } from './controls/VTTextInputSecure';

export { Copyright } from './portal/Copyright';
export { LoginMessagePanel, RecoverError, RecoverSuccess } from './portal/LoginMessagePanel';
export { LoginPage } from './portal/LoginPage';
export { LoginPageTemplate } from './portal/LoginPageTemplate';
export { RecoverPasswordPage, RecoverUsernamePage } from './portal/RecoveryPages';

export { AnimatedCard } from './molecules/cards/AnimatedCard';
export { Card, type CardProps } from './molecules/cards/Card';
export {
  CircularProgress,
  type CircularProgressProps,
} from './molecules/progress/CircularProgress';
export { useModal, VTModalWithinContext } from './molecules/context-modal';
export { DropdownMenu, type DropdownMenuProps } from './molecules/picker/DropdownMenu';
export { LevelBadge } from './molecules/progress/LevelBadge';
export { InputPicker, type InputPickerProps } from './molecules/picker/InputPicker';
export { SelectInputButton } from './molecules/picker/SelectInputButton';
export { ProgressBar, type ProgressBarProps } from './molecules/progress/ProgressBar';
export { ReferralBanner, type ReferralBannerProps } from './molecules/cards/ReferralBanner';
export { SloganBanner, type SloganBannerProps } from './molecules/cards/SloganBanner';
export { StatsCard, type StatsCardProps } from './molecules/progress/StatsCard';
export { Stepper, type StepperProps } from './molecules/progress/Stepper';
export { LetterHead } from './molecules/LetterHead';
export { StudentAssignmentForm } from './molecules/StudentAssignmentForm';
export { TextWithLoading, type TextWithLoadingProps } from './molecules/TextWithLoading';
export { Tooltip, type TooltipProps } from './molecules/Tooltip';
export { VTTag, type VTTagProps } from './molecules/VTTag';
export { SuccessMessage, WarnMessage } from './molecules/WarnMessage';

export { calendarLocales, calendarLocalesShortWeek } from './molecules/calendar-locales';
export { CertificateCard, type CertificateCardProps } from './molecules/cards/CertificateCard';
export { LevelCircularProgress } from './molecules/progress/LevelCircularProgress';
export { LevelProgressBarItem } from './molecules/progress/LevelProgressBarItem';
export { LevelTestCard, type LevelTestCardProps } from './molecules/cards/LevelTestCard';
export { NavItem, type NavItemProps } from './molecules/page/NavItem';
export { NavLink, type NavLinkProps } from './molecules/page/NavLink';
export { PageHeader, TopMenu, type PageHeaderProps } from './molecules/page/PageHeader';
export {
  PageSection,
  PageSectionHeader,
  type PageSectionProps,
} from './molecules/page/PageSection';
export { PaginationButtons } from './molecules/page/PaginationButtons';
export { PanelLayout, type PanelLayoutProps } from './molecules/page/PanelLayout';
export { PanelSlider } from './molecules/page/PanelSlider';
export { SearchInput, type SearchInputProps } from './molecules/picker/SearchInput';
export { SectionPlaceholder, SectionPlaceholderType } from './molecules/cards/SectionPlaceholder';
export { DropdownInputType, SelectDropdownInput } from './molecules/picker/SelectDropdownInput';
export { SelectInput, type SelectInputProps } from './molecules/picker/SelectInput';
export { Tabs, type TabsProps } from './molecules/Tabs';
export { drawRichText } from './molecules/content/html-serializer';
export { PrismicRichText, type PrismicRichTextProps } from './molecules/content/PrismicRichText';
export { usePrismicQuery } from './molecules/content/query';

export { CertificatesCarousel } from './organisms/carousels/CertificatesCarousel';
export { LevelTestsCarousel } from './organisms/carousels/LevelTestsCarousel';
export { ContactUsForm } from './organisms/ContactUsForm';
export { LicenseHistoryList } from './organisms/history/LicenseHistoryList';
export { LevelProgress, type LevelProgressProps } from './organisms/level-progress/LevelProgress';
export { NumberedInstructionsList } from './organisms/NumberedInstructionsList';
export { OnboardingBanner } from './organisms/OnboardingBanner';
export { PlatformTourModal } from './organisms/PlatformTourModal';
export { RadioList, type RadioItem, type RadioListProps } from './organisms/RadioList';
export {
  ToggleButtonPaginatedGrid,
  type GridPage,
} from './organisms/slots/ToggleButtonPaginatedGrid';
export { ViewGradiantBackground } from './organisms/ViewGradiantBackground';

export { EmptyState, type EmptyStateProps } from './states/EmptyState';
export { FailedState, type FailedStateProps } from './states/FailedState';
export { countAsLoading, LoadingState } from './states/LoadingState';
export { QueryView, type QueryViewProps } from './states/QueryView';

export { Dialog, type DialogProps } from './windows/Dialog';
export { useHeldPage } from './windows/use-held-page';
export { Window } from './windows/Window';

export {
  SPACE_KEY,
  useFocusBackAfterClicks,
  useKeyPressWithHandler,
  useShortcut,
} from './timing/keys';
export { useDidUpdateEffect } from './timing/use-did-update-effect';
export { useSafeState } from './timing/use-safe-state';

export { showFailure, toast, useToastMessage, type ToastMessage } from './toasts/toast';
export { ToastDefault, type ToastDefaultProps } from './toasts/ToastDefault';
export { ToastProvider } from './toasts/ToastProvider';
export { useLayoutEvents } from './toasts/use-layout-events';

export { RATIO_16_9, RATIO_9_16, VimeoPlayer } from './video/VimeoPlayer';

export { HtmlView, type HtmlViewProps } from './html/HtmlView';
export { markdownToHtml } from './html/markdown';
export { elementsOf, plainText, textOf, type HtmlElement } from './html/parse';

export * from './styles';
