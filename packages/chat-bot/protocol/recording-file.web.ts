export const recordingFile = async (uri: string): Promise<Blob> => {
  const sound = await (await fetch(uri)).blob();
  return new File([sound], 'audio_file.mp4', { type: 'audio/mp4' });
};
