import { Header } from '@react-navigation/elements';
import { LoadingState } from '@talkvane/components';
import { lazyWithPreload, type Load } from '@talkvane/utils';
import type { ComponentType, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors, ModalCard, PageSkeleton } from '../ui';
import { ScreenFailed } from './ScreenFailed';

/**
 * Lazy-loads a screen when it is first opened. In browsers its code is a separate bundle. Until it has
 * loaded, students see a skeleton, or `fallback`.
 */
export const lazyScreen = <Props extends object>(
  load: Load<Props>,
  fallback: ReactNode | (() => ReactNode) = () => <PageSkeleton />,
) => lazyWithPreload(load, { fallback, Failed: ScreenFailed });

/** Like `lazyScreen`, for a stack. Also shows an empty header, because a stack renders its own header. */
export const lazyStack = <Props extends object>(load: Load<Props>) =>
  lazyScreen(
    load,
    <>
      <Header title="" />
      <PageSkeleton />
    </>,
  );

const CardFailed = (props: { tryAgain: () => void }) => (
  <ModalCard>
    <View style={styles.card}>
      <ScreenFailed {...props} />
    </View>
  </ModalCard>
);

/** Like `lazyScreen`, for a modal card. Students can close the card while it loads. */
export const lazyCard = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyWithPreload(load, {
    fallback: () => (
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
