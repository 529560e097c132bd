import { Header } from '@react-navigation/elements';
import { LoadingState } from '@talkvane/components';
import { lazyPart, type Load } from '@talkvane/utils';
import type { ComponentType, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors, LatePage, ModalCard } from '../ui';
import { ScreenFailed } from './ScreenFailed';

/**
 * A screen whose code is fetched when it is first opened; in the browser it is a bundle of its own.
 * Until it is there, students see a page's shape, or the given one.
 */
export const lazyScreen = <Props extends object>(
  load: Load<Props>,
  waiting: ReactNode | (() => ReactNode) = () => <LatePage />,
) => lazyPart(load, { waiting, Failed: ScreenFailed });

/** The same for a stack of pages, which brings its own header. */
export const lazyStack = <Props extends object>(load: Load<Props>) =>
  lazyScreen(
    load,
    <>
      <Header title="" />
      <LatePage />
    </>,
  );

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
    waiting: () => (
      <ModalCard>
        <View style={styles.card}>
          <LoadingState>
            <ActivityIndicator aria-hidden color={Colors.primary} />
          </LoadingState>
        </View>
      </ModalCard>
    ),
    Failed: CardFailed,
  });

const styles = StyleSheet.create({ card: { height: 240, justifyContent: 'center' } });
