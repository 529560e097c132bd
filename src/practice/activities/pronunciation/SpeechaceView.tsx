import { requestWebViewMicrophone, type MicrophonePermission } from '@talkvane/platform';
import { space } from '@talkvane/themes';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  BodyText,
  FailedPage,
  Heading,
  PageContent,
  PillButton,
  WebViewWithLoading,
} from '../../../ui';

/**
 * A script for the exercise's web page. Forwards the page's messages to the app, and makes the page fit the
 * phone's width.
 */
const BRIDGE = `
  window.addEventListener('message', function (event) {
    if (event.origin === location.origin) window.ReactNativeWebView.postMessage(String(event.data));
  });
  var viewport = document.querySelector('meta[name=viewport]');
  if (!viewport) {
    viewport = document.createElement('meta');
    viewport.name = 'viewport';
    document.head.appendChild(viewport);
  }
  viewport.content = 'width=device-width, user-scalable=no';
  true;
`;

const POLL_INTERVAL_MS = 1000;

const originOf = (url: string) => {
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
};

const PermissionBlocked = () => (
  <PageContent contentContainerStyle={styles.blocked}>
    <Heading level="title" centered>
      This activity requires microphone permission
    </Heading>
    <BodyText centered>Go to settings and enable the microphone permission</BodyText>
  </PageContent>
);

type DeniedProps = {
  requestAudioPermission: () => Promise<void>;
  currentAudioPermission: MicrophonePermission;
};

const AudioPermissionDenied = ({ requestAudioPermission, currentAudioPermission }: DeniedProps) =>
  currentAudioPermission === 'denied' ? (
    <PageContent contentContainerStyle={styles.blocked}>
      <BodyText centered>We need Audio permission to be able to use this activity.</BodyText>
      <PillButton kind="text" title="Ask for permission" onPress={requestAudioPermission} />
    </PageContent>
  ) : (
    <PermissionBlocked />
  );

type Props = {
  url: string;
  title?: string;
  onActivityComplete: () => void;
  onTokenError: () => void;
};

/** The web page of the speech-scoring service, which records the student and scores the recordings. */
export const SpeechaceView = ({ url, title, onActivityComplete, onTokenError }: Props) => {
  const [permission, setPermission] = useState<MicrophonePermission>();
  const { t } = useTranslation();
  const requestAudioPermission = async () => setPermission(await requestWebViewMicrophone());
  useEffect(() => {
    requestWebViewMicrophone().then(setPermission);
  }, []);
  const isBlocked = permission === 'blocked';
  useEffect(() => {
    if (!isBlocked) return;
    // Polls, because no event reports that the student has allowed the microphone in the settings.
    const interval = setInterval(
      () => requestWebViewMicrophone({ evenIfBlocked: false }).then(setPermission),
      POLL_INTERVAL_MS,
    );
    return () => clearInterval(interval);
  }, [isBlocked]);

  if (permission === 'unavailable') {
    return (
      <FailedPage
        title={t('permission.microphone.message')}
        text={t('vtapp.practice.noMicrophone')}
        onRetry={requestAudioPermission}
      />
    );
  }
  if (permission && permission !== 'granted') {
    return (
      <AudioPermissionDenied
        requestAudioPermission={requestAudioPermission}
        currentAudioPermission={permission}
      />
    );
  }
  return (
    <WebViewWithLoading
      canRecord
      url={url}
      title={title}
      injectedJavaScript={BRIDGE}
      onMessage={({ nativeEvent: { data, url: sender } }) => {
        if (originOf(sender) !== originOf(url)) return;
        if (data === 'speechaceActivityComplete') onActivityComplete();
        if (data === 'speechaceActivityLoadInvalidTokenError') onTokenError();
      }}
    />
  );
};

const styles = {
  blocked: { justifyContent: 'center', alignItems: 'center', gap: space.l },
} as const;
