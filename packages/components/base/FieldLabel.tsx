import { Text } from 'react-native';

/**
 * The visible label of a text field. Hidden from screen readers, because they already read the field's
 * `accessibilityLabel`.
 */
export const FieldLabel = ({ children }: { children: string }) => (
  <Text aria-hidden>{children}</Text>
);
