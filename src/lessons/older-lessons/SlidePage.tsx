import { ImageRetry } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyText, Heading, PageContent, ThemedContainer } from '../../ui';
import { ActivityActionButton } from '../../ui/activity';
import type { LessonSlide } from './lesson';
import { AudioPlayer } from './sound/AudioPlayer';
import { useS3 } from './useS3';

type PageProps = {
  children: ReactNode;
  /** The button that checks the answers. */
  button?: ComponentProps<typeof ActivityActionButton>;
  /** Whether a checked answer is wrong. Announced to screen readers, because the marks are only visual. */
  isWrong?: boolean;
};

/** A slide's scrollable content above its fixed button. */
export const SlidePage = ({ children, button, isWrong = false }: PageProps) => {
  useAnnounced(isWrong && 'Not quite. Try again.');
  return (
    <ThemedContainer>
      <PageContent contentContainerStyle={styles.content}>{children}</PageContent>
      {button && <ActivityActionButton {...button} />}
    </ThemedContainer>
  );
};

/** A short text in the middle of the screen. */
export const ShortPage = ({ children }: { children: ReactNode }) => (
  <ThemedContainer style={styles.clear}>
    <ScrollView contentContainerStyle={styles.short}>{children}</ScrollView>
  </ThemedContainer>
);

export const SlideTitle = ({ children }: { children: ReactNode }) => (
  <Heading level="title" aria-level={2} style={styles.title}>
    {children}
  </Heading>
);

export const Instructions = ({ children }: { children?: string }) => (
  <>
    <SlideTitle>Instructions:</SlideTitle>
    <BodyText>{children}</BodyText>
  </>
);

/** A wide image. Without a URL, renders an empty area of the same size. */
export const WideImage = ({ url, alt }: { url: string | null; alt?: string }) =>
  url ? (
    <ImageRetry
      key={url}
      alt={alt}
      source={{ uri: url }}
      resizeMode="cover"
      style={styles.wideImage}
    />
  ) : (
    <View style={styles.wideImage} />
  );

/** The slide's audio player with its image, or only the image if there is no sound. */
export const SlideMedia = ({ slide: { audio, image, question } }: { slide: LessonSlide }) => {
  const { t } = useTranslation();
  const { s3Audio, s3Image } = useS3();
  return audio ? (
    <AudioPlayer url={s3Audio(audio)} imageUrl={s3Image(image)} style={styles.media} />
  ) : (
    <WideImage url={s3Image(image)} alt={question && t('lp.picture', { number: 1 })} />
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingBottom: 30 },
  clear: { backgroundColor: 'transparent' },
  short: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { marginVertical: 15 },
  media: { marginTop: 15 },
  wideImage: { width: '100%', aspectRatio: 2.4, borderRadius: 6, marginTop: 15 },
});
