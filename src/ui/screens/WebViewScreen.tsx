import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useBackButton } from '@talkvane/components';
import { ModalCloseButton } from '../dialogs/ModalCloseButton';
import { WebViewWithLoading } from './WebViewWithLoading';

export type WebViewParams = {
  url: string;
  title: string;
  /** What closing the page does in place of going back. */
  onClose?: () => void;
};

export const WebViewScreen = () => {
  const navigation = useNavigation();
  const { url, title, onClose } = useRoute<RouteProp<{ page: WebViewParams }>>().params;

  // A page that was opened again by its address has lost this function.
  const closeElsewhere = typeof onClose === 'function' && onClose;
  useBackButton(closeElsewhere);

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerLeft: () => <ModalCloseButton onPress={closeElsewhere || navigation.goBack} />,
      // A swipe can only go back.
      gestureEnabled: !closeElsewhere,
    });
    // Whoever opened the page decides once how it is headed and closed.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <WebViewWithLoading isReadOnly url={url} title={title} />;
};
