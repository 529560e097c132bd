import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { RATIO_9_16, showFailure, VimeoPlayer } from '@talkvane/components';
import { useEnvironmentContext } from '@talkvane/hooks';
import { log } from '@talkvane/platform';
import { useStyledTheme } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import { useChatBotContext } from '../frame/ChatBotProvider';
import { ChatBotConfigService } from '../protocol/terms';
import { TermsAgreement } from './TermsAgreement';

/** A video that hasn't given a sign of life by then won't. */
const SILENCE_MS = 15_000;

export const useChatBotConfig = () => {
  const { environment } = useEnvironmentContext();
  const { personId } = useChatBotContext();
  const { mutateAsync, isSuccess, isPending } = useMutation({
    mutationFn: () => ChatBotConfigService.acceptTerms(environment, personId),
    onError: (error) => {
      showFailure();
      log.error('The terms could not be accepted', error);
    },
  });
  return {
    acceptTerms: mutateAsync,
    isAcceptTermsSuccess: isSuccess,
    isAcceptTermsLoading: isPending,
  };
};

/** The tutor introduces itself; then come its terms, also where the video can't be had. */
export const ChatBotOnboard = () => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { onTermsAgree } = useChatBotContext();
  const { acceptTerms, isAcceptTermsLoading } = useChatBotConfig();
  const src = t('vtapp.chatbot.onboarding.videoUrl', { defaultValue: '' });
  const [isAlive, setIsAlive] = useState(false);
  const [isOver, setIsOver] = useState(false);
  const [width, setWidth] = useState<number>();

  useEffect(() => {
    if (isAlive) return;
    const timer = setTimeout(() => setIsOver(true), SILENCE_MS);
    return () => clearTimeout(timer);
  }, [isAlive]);

  const [agree] = useOnce(() => acceptTerms().then(onTermsAgree, () => {}));
  const live = () => setIsAlive(true);
  const end = () => setIsOver(true);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        // Wide windows are not high enough for a portrait of their width.
        setWidth(Math.min(layout.width, layout.height * RATIO_9_16))
      }
      style={[styles.page, { backgroundColor: color.white }]}
    >
      {!!width && (
        <View style={{ width }}>
          <VimeoPlayer
            src={src}
            ratio={RATIO_9_16}
            autoplay
            onLoaded={live}
            onPlay={live}
            onPause={live}
            onTimeUpdate={live}
            onEnded={end}
            onError={end}
          />
        </View>
      )}
      {(isOver || !src) && <TermsAgreement onPress={agree} isLoading={isAcceptTermsLoading} />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
