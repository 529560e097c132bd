import { useConfigContext } from '../../config';

/** Builds the URLs of the slides' images and sounds. They are null if there is no file name. */
export const useS3 = () => {
  const { s3LessonsBucket } = useConfigContext().config;
  const getUrl = (folder: string, name: string | null | undefined, extension: string) =>
    name ? `${s3LessonsBucket}/${folder}/${encodeURIComponent(name)}.${extension}` : null;
  return {
    s3Image: (name?: string | null, extension = 'jpg') => getUrl('images', name, extension),
    s3Audio: (name?: string | null, extension = 'mp3') => getUrl('audios', name, extension),
  };
};
