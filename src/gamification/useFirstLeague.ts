import { useEffect } from 'react';
import { useConfigContext } from '../config';
import { pictureOf } from './game';
import { useStanding } from './GamificationProvider';

/** Where students without points start, once it is known. */
export const useFirstLeague = () => {
  const { leagues, updateLeagues } = useStanding();
  const { s3RootBucket } = useConfigContext().config;
  useEffect(() => void updateLeagues(), [updateLeagues]);
  if (!leagues?.length) return undefined;
  const [{ uuid, name }] = leagues;
  return { name, badge: { uri: pictureOf(s3RootBucket, 'leagues/highres', uuid) } };
};
