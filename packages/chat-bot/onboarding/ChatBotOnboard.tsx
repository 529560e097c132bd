import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { RATIO_9_16, showErrorToast, VimeoPlayer } from '@talkvane/components';
import { useEnvironmentContext } from '@talkvane/hooks';
import { log } from '@talkvane/platform';
import { useStyledTheme } from '@talkvane/themes';
import { useSingleFlight } from '@talkvane/utils';
import { useChatBotContext } from '../frame/ChatBotProvider';
import { ChatBotConfigService } from '../protocol/terms';
import { TermsAgreement } from './TermsAgreement';

/** The time within which the video must start. Otherwise the terms are shown at once. */
const VIDEO_TIMEOUT_MS = 15_000;

export const useChatBotConfig = () => {
  const { environment } = useEnvironmentContext();
  const { personId } = useChatBotContext();
  const { mutateAsync, isSuccess, isPending } = useMutation({
    mutationFn: () => ChatBotConfigService.acceptTerms(environment, personId),
    onError: (error) => {
      showErrorToast();
      log.error('The terms could not be accepted', error);
    },
  });
  return {
    acceptTerms: mutateAsync,
    isAcceptTermsSuccess: isSuccess,
    isAcceptTermsLoading: isPending,
  };
};

/** Plays the AI tutor's introduction, then shows the terms. If the video fails, shows the terms at once. */
export const ChatBotOnboard = () => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { onTermsAgree } = useChatBotContext();
  const { acceptTerms, isAcceptTermsLoading } = useChatBotConfig();
  const src = t('vtapp.chatbot.onboarding.videoUrl', { defaultValue: '' });
  const [hasStarted, setHasStarted] = useState(false);
  const [isOver, setIsOver] = useState(false);
  const [width, setWidth] = useState<number>();

  useEffect(() => {
    if (hasStarted) return;
    const timer = setTimeout(() => setIsOver(true), VIDEO_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [hasStarted]);

  const [agree] = useSingleFlight(() => acceptTerms().then(onTermsAgree, () => {}));
  const markStarted = () => setHasStarted(true);
  const end = () => setIsOver(true);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        // Limits the width of the portrait video, so that its full height fits into a wide window.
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
            onLoaded={markStarted}
            onPlay={markStarted}
            onPause={markStarted}
            onTimeUpdate={markStarted}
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
