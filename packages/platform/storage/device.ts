export { default as device } from '@react-native-async-storage/async-storage';

/** A phone's storage can't answer at once. */
export const peek = (_key: string): string | null | undefined => undefined;
