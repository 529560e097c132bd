import { useEffect } from 'react';
import { useConfigContext } from '../config';
import { getGameImageUrl } from './game';
import { useGameData } from './GamificationProvider';

/** The league where students without points start. `undefined` until it has loaded. */
export const useFirstLeague = () => {
  const { leagues, updateLeagues } = useGameData();
  const { s3RootBucket } = useConfigContext().config;
  useEffect(() => void updateLeagues(), [updateLeagues]);
  if (!leagues?.length) return undefined;
  const [{ uuid, name }] = leagues;
  return { name, badge: { uri: getGameImageUrl(s3RootBucket, 'leagues/highres', uuid) } };
};
