import { MMKV } from 'react-native-mmkv';

/** A synchronous key-value storage whose keys can be observed. */
export const fastStorage = new MMKV();
