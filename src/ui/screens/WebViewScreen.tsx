import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useBackButton } from '@talkvane/components';
import { ModalCloseButton } from '../dialogs/ModalCloseButton';
import { WebViewWithLoading } from './WebViewWithLoading';

export type WebViewParams = {
  url: string;
  title: string;
  /** Called when the page closes, instead of going back. */
  onClose?: () => void;
};

export const WebViewScreen = () => {
  const navigation = useNavigation();
  const { url, title, onClose } = useRoute<RouteProp<{ page: WebViewParams }>>().params;

  // `onClose` is missing after a reload, because a function can't be stored.
  const customClose = typeof onClose === 'function' && onClose;
  useBackButton(customClose);

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerLeft: () => <ModalCloseButton onPress={customClose || navigation.goBack} />,
      // Disables the swipe, because it would go back without calling `onClose`.
      gestureEnabled: !customClose,
    });
    // Runs only once, because the page keeps its first title and close button.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <WebViewWithLoading isReadOnly url={url} title={title} />;
};
