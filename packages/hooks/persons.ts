import { useQuery } from '@tanstack/react-query';
import {
  InternalPersonProfileService,
  PersonProfileService,
  ProfileImageService,
} from '@talkvane/services';
import { useEnvironmentContext, type Environment } from './environment';
import { QueryKeys, SHARED_STALE_TIME_MS } from './query-keys';
import { useQueryById } from './useQueryById';

type PersonId = number | null | undefined;

/**
 * Loads a person's profile with `getProfileById`. All callers share the cached profile, so it may come from
 * another caller's `getProfileById`.
 */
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
    staleTime: SHARED_STALE_TIME_MS,
    // Loaded profiles aren't refetched, because the fields in use, such as the country, hardly ever change.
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
  const query = useQueryById('profileImage', personId, (environment, id) =>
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
