import { File } from 'expo-file-system';

/** Deletes a temporary file. Phones clear their cache automatically, but only when they run out of space. */
export const deleteFile = (uri: string) => {
  try {
    new File(uri).delete();
  } catch {
    // Ignores the error, because the phone has already deleted the file.
  }
};
