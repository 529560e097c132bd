import { useNavigation } from '@react-navigation/native';
import { PCHome, usePrivateClassContext } from '@talkvane/private-classes';
import { AnalyticsEvent, useAnalytics } from '../analytics';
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
      onRetry={tracks.hasFailedTracks ? tracks.refetchFailedTracks : undefined}
      selectedTrack={selectedTrackData}
      onPressTrack={(track) => {
        setOpenedTrack(track);
        navigation.navigate(PrivateClassRoute.TRACK);
      }}
      onPressTutorial={() => {
        logLFA(AnalyticsEvent.LFAV2_PC_SEE_HOW);
        navigation.navigate(PrivateClassRoute.TUTORIAL);
      }}
    />
  );
};
