/** Not a real `Blob`: React Native reads the file from its URI when it sends the form. */
export const recordingFile = async (uri: string) =>
  ({ uri, name: 'audio_file.m4a', type: 'audio/m4a' }) as unknown as Blob;
