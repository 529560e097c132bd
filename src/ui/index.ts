export { ActionButton } from './ActionButton';
export { ActionDialog } from './ActionDialog';
export { Button } from './Button';
export { Checkbox } from './Checkbox';
export * from './icons';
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
  Sheet,
} from '@talkvane/components';
export { Colors, DarkColors, useColors, type ColorName, type Palette } from './palette';
export { HeaderLogo } from './HeaderLogo';
export { IconBadgeWrapper } from './IconBadgeWrapper';
export { ModalButton } from './ModalButton';
export { CardText, ModalCard } from './ModalCard';
export { ModalCloseButton } from './ModalCloseButton';
export { ModalLeftArrowButton } from './ModalLeftArrowButton';
export { PopupNotification, type PopupNotificationProps } from './PopupNotification';
export { PullToRefresh } from './PullToRefresh';
export { PureButton } from './PureButton';
export { ErrorScreen } from './screens/ErrorScreen';
export { LoadingScreen } from './screens/LoadingScreen';
export { WebViewScreen, type WebViewParams } from './screens/WebViewScreen';
export { WebViewWithLoading } from './screens/WebViewWithLoading';
export { Box, loadingScreenStyles, Typography } from './styles';
export { ThemedContainer } from './ThemedContainer';
export { ThemedText } from './ThemedText';
export { theme } from './theme';
export { useTextInput } from './useTextInput';
