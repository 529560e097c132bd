import { MMKV } from 'react-native-mmkv';

/** A key-value storage whose answers need no waiting, and whose readers can follow a key. */
export const fastStorage = new MMKV();
