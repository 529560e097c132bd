import { requestMicrophone, type MicrophonePermission } from '@talkvane/platform';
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

/** Passes on what the page says to itself, and makes it fit the phone. */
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

const LOOK_MS = 1000;

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

const PermissionBlocked = () => (
  <PageContent contentContainerStyle={styles.blocked}>
    <Heading level="title" centred>
      This activity requires microphone permission
    </Heading>
    <BodyText centred>Go to settings and enable the microphone permission</BodyText>
  </PageContent>
);

type DeniedProps = {
  requestAudioPermission: () => Promise<void>;
  currentAudioPermission: MicrophonePermission;
};

const AudioPermissionDenied = ({ requestAudioPermission, currentAudioPermission }: DeniedProps) =>
  currentAudioPermission === 'denied' ? (
    <PageContent contentContainerStyle={styles.blocked}>
      <BodyText centred>We need Audio permission to be able to use this activity.</BodyText>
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

/** The speech-scoring service's page, which records and scores by itself. */
export const SpeechaceView = ({ url, title, onActivityComplete, onTokenError }: Props) => {
  const [permission, setPermission] = useState<MicrophonePermission>();
  const { t } = useTranslation();
  const requestAudioPermission = async () => setPermission(await requestMicrophone());
  useEffect(() => {
    requestMicrophone().then(setPermission);
  }, []);
  const isBlocked = permission === 'blocked';
  useEffect(() => {
    if (!isBlocked) return;
    // Students allow it in the phone's settings, or beside the browser's address, which tells of no return.
    const look = setInterval(
      () => requestMicrophone({ isWanted: false }).then(setPermission),
      LOOK_MS,
    );
    return () => clearInterval(look);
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
