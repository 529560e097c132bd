/** Phones read the file themselves while they send it. */
export const recordingFile = async (uri: string) =>
  ({ uri, name: 'audio_file.m4a', type: 'audio/m4a' }) as unknown as Blob;
