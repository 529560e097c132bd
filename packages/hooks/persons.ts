import { useQuery } from '@tanstack/react-query';
import {
  InternalPersonProfileService,
  PersonProfileService,
  ProfileImageService,
} from '@talkvane/services';
import { useEnvironmentContext, type Environment } from './environment';
import { QueryKeys, READ_BY_MANY_MS } from './query-keys';
import { useRecordOf } from './useRecordOf';

type PersonId = number | null | undefined;

/** A person's profile: one entry of the cache, whichever service fills it. */
const usePersonProfileNoService = <Profile>({
  personId,
  getProfileById,
}: {
  personId: PersonId;
  getProfileById: (environment: Environment, personId: number) => Promise<Profile>;
}) => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, isError, error } = useQuery({
    queryKey: ['person-profile', personId],
    queryFn: () => getProfileById(environment, personId!),
    enabled: !!personId,
    staleTime: READ_BY_MANY_MS,
    // What is read of it, the country above all, hardly ever changes.
    refetchOnWindowFocus: ({ state }) => !state.data,
  });
  return {
    personProfile: data,
    isLoadingPersonProfile: isLoading,
    isErrorPersonProfile: isError,
    errorPersonProfile: error,
  };
};

export const usePersonProfile = ({
  personId,
  internal,
}: {
  personId: PersonId;
  internal?: boolean;
}) =>
  usePersonProfileNoService({
    personId,
    getProfileById: internal
      ? InternalPersonProfileService.getProfileById
      : PersonProfileService.getProfileById,
  });

export const usePersonLiteProfile = ({ personId }: { personId: PersonId }) =>
  usePersonProfileNoService({ personId, getProfileById: PersonProfileService.getLiteProfileById });

export const usePersonLiteProfileWithAvatar = (personId: PersonId) => {
  const query = useRecordOf('profileImage', personId, (environment, id) =>
    PersonProfileService.getLiteProfileWithAvatar(environment, id, 50),
  );
  return { personProfile: query.data, isLoadingPersonProfile: query.isLoading };
};

export const useGetProfileImage = (
  { size, personId }: { size: number; personId: PersonId },
  enabled: boolean,
) => {
  const { environment } = useEnvironmentContext();
  const { data, isError, isLoading } = useQuery({
    queryKey: [QueryKeys.UserProfileImage, personId],
    queryFn: () => ProfileImageService.fetchImage(environment, size, personId!),
    enabled: !!(enabled && size && personId),
  });
  return { base64Image: data, isImageError: isError, isImageLoading: isLoading };
};
