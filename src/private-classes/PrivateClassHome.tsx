import { useNavigation } from '@react-navigation/native';
import { PCHome, usePrivateClassContext } from '@talkvane/private-classes';
import { useAnalytics } from '../analytics';
import type { NavigationWithin } from '../navigation/routes';
import { PrivateClassRoute, type PrivateClassesParams } from './routes';

export const PrivateClassHome = () => {
  const navigation = useNavigation<NavigationWithin<PrivateClassesParams>>();
  const { logLFA } = useAnalytics();
  const { isLoading, selectedTrackData, setOpenedTrack, ...tracks } = usePrivateClassContext();
  return (
    <PCHome
      isLoading={isLoading}
      categoriesTracks={tracks.categoriesTracks}
      onRetry={tracks.hasFailedTracks ? tracks.loadFailedTracks : undefined}
      selectedTrack={selectedTrackData}
      onPressTrack={(track) => {
        setOpenedTrack(track);
        navigation.navigate(PrivateClassRoute.TRACK);
      }}
      onPressTutorial={() => {
        void logLFA('LFAV2_pc_see_how');
        navigation.navigate(PrivateClassRoute.TUTORIAL);
      }}
    />
  );
};
