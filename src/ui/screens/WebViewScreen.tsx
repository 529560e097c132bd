import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ModalCloseButton } from '../dialogs/ModalCloseButton';
import { WebViewWithLoading } from './WebViewWithLoading';

export type WebViewParams = {
  url: string;
  title: string;
  /** Takes the place of going back when the page is closed. */
  onClose?: () => void;
};

export const WebViewScreen = () => {
  const navigation = useNavigation();
  const { url, title, onClose } = useRoute<RouteProp<{ page: WebViewParams }>>().params;

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerLeft: () => (
        <ModalCloseButton onPress={typeof onClose === 'function' ? onClose : navigation.goBack} />
      ),
    });
    // Whoever opened the page decides once how it is headed and closed.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <WebViewWithLoading url={url} title={title} />;
};
