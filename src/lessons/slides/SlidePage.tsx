import { ImageRetry } from '@talkvane/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BodyText, Heading, PageContent, ThemedContainer, useSheet } from '../../ui';
import type { LessonSlide } from './lesson';
import { AudioPlayer } from './sound/AudioPlayer';
import { useS3 } from './useS3';

/** A slide's content, which scrolls, above its button, which doesn't. */
export const SlidePage = ({ children, button }: { children: ReactNode; button?: ReactNode }) => {
  const { isSheet, ground, sheet } = useSheet();
  return (
    <ThemedContainer style={ground}>
      <PageContent contentContainerStyle={[sheet, isSheet ? styles.sheet : styles.content]}>
        {children}
      </PageContent>
      {button}
    </ThemedContainer>
  );
};

export const SlideTitle = ({ children }: { children: ReactNode }) => (
  <Heading level="title" style={styles.title}>
    {children}
  </Heading>
);

export const Paragraph = ({ children }: { children: ReactNode }) => <BodyText>{children}</BodyText>;

export const Instructions = ({ children }: { children?: string }) => (
  <>
    <SlideTitle>Instructions:</SlideTitle>
    <Paragraph>{children}</Paragraph>
  </>
);

export const WidePicture = ({ url }: { url: string | null }) =>
  url && (
    <ImageRetry key={url} source={{ uri: url }} resizeMode="cover" style={styles.widePicture} />
  );

/** What is to be heard, with its picture; or the picture alone. */
export const SlideMedia = ({ slide: { audio, image } }: { slide: LessonSlide }) => {
  const { s3Audio, s3Image } = useS3();
  return audio ? (
    <AudioPlayer url={s3Audio(audio)} imageUrl={s3Image(image)} style={styles.media} />
  ) : (
    <WidePicture url={s3Image(image)} />
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingBottom: 30 },
  /** As high as what is on it, with room for the words to breathe. */
  sheet: { flexGrow: 0, paddingTop: 5, paddingBottom: 30, paddingHorizontal: 30 },
  title: { marginVertical: 15 },
  media: { marginTop: 15 },
  widePicture: { width: '100%', aspectRatio: 2.4, borderRadius: 6, marginTop: 15 },
});
