import { VTButton } from '@talkvane/components';
import {
  confirmInAlert,
  getInstalledUpdate,
  installedApp,
  log,
  reportError,
  syncUpdate,
  type InstalledUpdate,
  type UpdateStatus,
} from '@talkvane/platform';
import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { RadioButton } from 'react-native-paper';
import { ThemedText, Typography } from '../../ui';
import { useConfigContext } from '../ConfigProvider';
import { deploymentKeyOf, hostsConfig } from '../hosts';
import { TitleWithBoldWord } from './TitleWithBoldWord';

const statusTexts: Record<UpdateStatus, string> = {
  checking: 'Checking for Updates...',
  'awaiting-user': 'Checking for Updates...',
  downloading: 'Downloading Update...',
  installing: 'Installing Update...',
  done: 'App up to date!',
};

const platformName = Platform.select({ ios: 'iOS', android: 'Android', default: 'Web' });

const stagingKey = deploymentKeyOf(hostsConfig.stg);
const productionKey = deploymentKeyOf(hostsConfig.prod);

const askToInstall = (description: string) =>
  confirmInAlert({
    title: 'Update available',
    message: `An update is available. Would you like to install it?\n\nChange log:\n${description}`,
    yes: 'Install',
    no: 'Ignore',
  });

const Details = ({ installed }: { installed?: InstalledUpdate }) => {
  const { codePushDeploymentKey, setCodePushDeploymentKey } = useConfigContext();
  const [status, setStatus] = useState('');
  const [percent, setPercent] = useState<number>();

  const check = (key: string | null) => {
    syncUpdate(key ?? '', {
      install: 'immediate',
      confirm: askToInstall,
      onStatus: (next) => setStatus(statusTexts[next]),
      onProgress: (received, total) => setPercent(Math.ceil((received / total) * 100)),
    }).catch(reportError);
  };

  return (
    <View style={styles.details}>
      <ThemedText>
        App version: {platformName} {installedApp.version}{' '}
        {!!installedApp.build && `(${installedApp.build})`}
      </ThemedText>
      {installed && (
        <>
          <ThemedText>CodePush App version: {installed.description}</ThemedText>
          <ThemedText>CodePush version: {installed.label}</ThemedText>
        </>
      )}
      {!!status && (
        <ThemedText accessibilityLiveRegion="polite">
          {status} {percent !== undefined && `${percent}%`}
        </ThemedText>
      )}
      <TitleWithBoldWord
        title="Update coming from:"
        boldedWord={stagingKey && codePushDeploymentKey === stagingKey ? 'Stage' : 'PROD'}
      />
      <RadioButton.Group
        // Selects neither radio button if there are no deployment keys. Otherwise both would be selected,
        // because both have an empty value.
        value={codePushDeploymentKey || 'none'}
        onValueChange={(key) => {
          setCodePushDeploymentKey(key);
          check(key);
        }}
      >
        <RadioButton.Item label="Stage" value={stagingKey} />
        <RadioButton.Item label="PROD" value={productionKey} />
      </RadioButton.Group>
      <VTButton onPress={() => check(codePushDeploymentKey)}>Check for updates</VTButton>
    </View>
  );
};

/**
 * Shows the installed over-the-air update, and lets testers switch between staging and production updates.
 */
export const CodePushDevPanel = () => {
  const [isOpen, setIsOpen] = useState(false);
  const [installed, setInstalled] = useState<InstalledUpdate>();

  useEffect(() => {
    getInstalledUpdate().then(setInstalled, (error) => log.error('CODEPUSH ERROR', error));
  }, []);

  return (
    <>
      <ThemedText style={[Typography.subtitle, Typography.centered]}>Code push info</ThemedText>
      <VTButton mode="text" onPress={() => setIsOpen(!isOpen)}>
        {isOpen ? 'Hide' : 'View more'}
      </VTButton>
      {isOpen && <Details installed={installed} />}
    </>
  );
};

const styles = StyleSheet.create({ details: { paddingHorizontal: 12, paddingBottom: 12, gap: 4 } });
