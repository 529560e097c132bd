export { default as deviceStorage } from '@react-native-async-storage/async-storage';

/** Always `undefined`: phones can only read their storage asynchronously. */
export const peek = (_key: string): string | null | undefined => undefined;
