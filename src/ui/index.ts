export { ActionDialog } from './ActionDialog';
export { Button } from './Button';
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
export { PureButton } from './PureButton';
export { Box, loadingScreenStyles, Typography } from './styles';
export { ThemedContainer } from './ThemedContainer';
export { ThemedText } from './ThemedText';
export { useTextInput } from './useTextInput';
