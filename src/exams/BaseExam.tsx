import { useNavigation } from '@react-navigation/native';
import { reportError, type WebViewProps } from '@talkvane/platform';
import { LevelTestType } from '@talkvane/shared-types';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { BackHandler } from 'react-native';
import { LoadingScreen, ModalCloseButton, WebViewWithLoading } from '../ui';
import { LearnositySuccessUrl } from './success-urls';
import { useConfirmDialog } from './useConfirmDialog';
import { useLevelTests } from './useLevelTests';

type Props = Pick<WebViewProps, 'onMessage' | 'originWhitelist'> & {
  /** Missing while what it tells the page is still loading. */
  url?: string;
  title?: string;
  onUrlChange?: (url: string) => void;
  /** Of the test in the middle of a level; once that is passed, it closes without a question. */
  levelId?: number | string;
};

/** An exam's page, which the student doesn't leave by accident. */
export const BaseExam = ({ url, title, onUrlChange, levelId, ...page }: Props) => {
  const navigation = useNavigation();
  const { confirmDialog } = useConfirmDialog();
  const { getIsExamAvailable } = useLevelTests();
  const [asksFirst, setAsksFirst] = useState(true);

  useEffect(() => {
    if (!levelId || !url?.includes(LearnositySuccessUrl.MID_LEVEL_EXAM)) return;
    let isCurrent = true;
    getIsExamAvailable(LevelTestType.MID_LEVEL, levelId).then(
      (isAvailable) => isCurrent && setAsksFirst(isAvailable),
      reportError,
    );
    return () => {
      isCurrent = false;
    };
  }, [url, levelId, getIsExamAvailable]);

  const close = useCallback(() => {
    const leave = () => {
      // The page may have ended while the question was open.
      if (navigation.isFocused()) navigation.goBack();
    };
    if (asksFirst) confirmDialog('mobile.placementExam.closeWarning', () => {}, leave);
    else leave();
    return true;
  }, [asksFirst, confirmDialog, navigation]);

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerLeft: () => null,
      headerBackVisible: false,
      headerRight: () => <ModalCloseButton onPress={close} />,
      gestureEnabled: false,
    });
  }, [navigation, title, close]);

  useEffect(() => {
    const { remove } = BackHandler.addEventListener('hardwareBackPress', close);
    return remove;
  }, [close]);

  if (!url) return <LoadingScreen />;
  return (
    <WebViewWithLoading
      url={url}
      title={title}
      loadStart={({ nativeEvent }) => onUrlChange?.(nativeEvent.url)}
      {...page}
    />
  );
};
