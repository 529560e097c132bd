import { Text } from 'react-native';

/**
 * The visible label of a text field. Hidden from screen readers, because they read the field's
 * `accessibilityLabel`, and React Native Paper renders the visible label up to three times.
 */
export const FieldLabel = ({ children }: { children: string }) => (
  <Text aria-hidden>{children}</Text>
);
