import { File } from 'expo-file-system';

/** Phones clear their folder of passing files themselves, but only when it is full. */
export const forgetFile = (address: string) => {
  try {
    new File(address).delete();
  } catch {
    // It has.
  }
};
