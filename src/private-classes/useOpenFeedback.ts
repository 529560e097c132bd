import { useNavigation } from '@react-navigation/native';
import { PrivateClassRoute, RootRoute } from '../navigation/routes';

export const useOpenFeedback = () => {
  const { navigate } = useNavigation();
  return (feedbackUUID: string) =>
    navigate(RootRoute.PRIVATE_CLASSES, {
      screen: PrivateClassRoute.FEEDBACK,
      params: { feedbackUUID },
    });
};
