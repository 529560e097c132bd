import { useNavigation } from '@react-navigation/native';
import { lazyPart, type Load } from '@talkvane/utils';
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors, ErrorScreen, LoadingScreen, ModalCard } from '../ui';

const ScreenFailed = ({ tryAgain }: { tryAgain: () => void }) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ErrorScreen
      message={t('vtapp.shell.screenFailed')}
      buttonText={t('vtapp.shell.tryAgain')}
      onPress={tryAgain}
      {...(navigation.canGoBack() && {
        backText: t('vtapp.shell.back'),
        onBack: navigation.goBack,
      })}
    />
  );
};

/** A screen whose code is fetched when it is first opened; in the browser it is a bundle of its own. */
export const lazyScreen = <Props extends object>(load: Load<Props>) =>
  lazyPart(load, { waiting: <LoadingScreen />, Failed: ScreenFailed });

const CardFailed = (props: { tryAgain: () => void }) => (
  <ModalCard>
    <View style={styles.card}>
      <ScreenFailed {...props} />
    </View>
  </ModalCard>
);

/** The same for a card above a screen, which can be closed at any time. */
export const lazyCard = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyPart(load, {
    waiting: (
      <ModalCard>
        <ActivityIndicator aria-label="Talkvane" color={Colors.primary} style={styles.card} />
      </ModalCard>
    ),
    Failed: CardFailed,
  });

const styles = StyleSheet.create({ card: { height: 240, justifyContent: 'center' } });
