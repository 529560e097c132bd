import { useMutation } from '@tanstack/react-query';
import axios, { isAxiosError } from 'axios';
import { useAtomValue } from 'jotai';
import { reportError } from '@talkvane/platform';
import { ProfileImageService } from '@talkvane/services';
import { environmentAtom, useConfigContext } from '../config';
import { useLoginContext } from './LoginProvider';

/** Fetches the profile image of any person, and uploads the student's own. Both are JPEGs in Base64. */
export const useProfileImageApi = () => {
  const { config } = useConfigContext();
  const environment = useAtomValue(environmentAtom);
  const { user } = useLoginContext();

  const fetchImage = (personId: number, size = 50) =>
    ProfileImageService.fetchImage(environment, size, personId).catch((error) => {
      // Many people have no image. As an error, the query would request it again and again.
      if (isAxiosError(error) && error.response?.status === 404) return null;
      throw error;
    });

  const imageMutation = useMutation({
    mutationFn: async (base64: string) => {
      const image = {
        personId: user?.id,
        name: 'profilePicture',
        fileName: 'profilePicture.jpeg',
        contentType: 'image/jpeg',
        base64,
      };
      const { data } = await axios.post(
        `${config.profileServiceUrl}/v1/images/upload`,
        image,
        // Has a longer timeout, because phones upload the image in the camera's full size.
        { timeout: 120_000 },
      );
      return data;
    },
    onError: (error) => reportError(error),
  });
  return { fetchImage, imageMutation };
};
