import { Text } from 'react-native';

/** A field's name for the eye, drawn up to three times: screen readers have it from the field itself. */
export const FieldLabel = ({ children }: { children: string }) => (
  <Text aria-hidden>{children}</Text>
);
