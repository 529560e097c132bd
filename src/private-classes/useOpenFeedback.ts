import { useNavigation } from '@react-navigation/native';
import { PrivateClassRoute, RootRoute } from '../navigation/routes';

/** Opens what a teacher wrote about a private lesson. */
export const useOpenFeedback = () => {
  const { navigate } = useNavigation();
  return (feedbackUUID: string) =>
    navigate(RootRoute.PRIVATE_CLASSES, {
      screen: PrivateClassRoute.FEEDBACK,
      params: { feedbackUUID },
    });
};
