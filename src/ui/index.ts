export { ActionButton } from './ActionButton';
export { ActionDialog } from './dialogs/ActionDialog';
export { Button } from './Button';
export { Checkbox } from './Checkbox';
export * from './look/icons';
export {
  BodyText,
  Dialog,
  EmptyState,
  FailedState,
  Heading,
  LoadingState,
  PageContent,
  PillButton,
  QueryView,
} from '@talkvane/components';
export { Colors, DarkColors, useColors, type ColorName, type Palette } from './look/palette';
export { alignHeader, backButtonOptions, createPageStack } from './createPageStack';
export { HeaderLogo } from './HeaderLogo';
export { ListButton } from './ListButton';
export { LightStatusBar } from './look/LightStatusBar';
export { ModalButton } from './dialogs/ModalButton';
export { ModalCard } from './dialogs/ModalCard';
export { ModalCloseButton } from './dialogs/ModalCloseButton';
export { ModalLeftArrowButton } from './dialogs/ModalLeftArrowButton';
export { PopupNotification, type PopupNotificationProps } from './dialogs/PopupNotification';
export { PullToRefresh, RefreshButton } from './PullToRefresh';
export { refreshOrShowError } from './refresh';
export { PureButton } from './PureButton';
export { SkeletonBar } from './SkeletonBar';
export { SpringIn } from './SpringIn';
export { ErrorScreen } from './screens/ErrorScreen';
export { FailedPage } from './screens/FailedPage';
export { FormPage } from './screens/FormPage';
export { PageSkeleton } from './screens/PageSkeleton';
export { LoadingScreen } from './screens/LoadingScreen';
export { MessagePage } from './screens/MessagePage';
export { KeyboardAvoidingPage } from './screens/KeyboardAvoidingPage';
export { WebViewScreen, type WebViewParams } from './screens/WebViewScreen';
export { WebViewWithLoading } from './screens/WebViewWithLoading';
export { Box, fullBleed, loadingScreenStyles, Typography } from './look/styles';
export { AboveTabBar, ThemedContainer } from './look/ThemedContainer';
export { useCardLayout } from './look/card-layout';
export { ThemedText } from './look/ThemedText';
export { theme } from './look/theme';
export { PageCloseButton, useClosePage } from './leaving/PageCloseButton';
export { useCloseWhenDone } from './leaving/useCloseWhenDone';
export { useScopedNavigation } from './leaving/useScopedNavigation';
export { useOnScreenRemoved } from './leaving/useOnScreenRemoved';
export { usePreventingGoingBack } from './leaving/usePreventingGoingBack';
export { useTextInput } from './useTextInput';
