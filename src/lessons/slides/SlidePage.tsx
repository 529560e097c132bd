import { ImageRetry } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { styledTheme } from '@talkvane/themes';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { BodyText, Heading, PageContent, ThemedContainer, useSheet } from '../../ui';
import type { LessonSlide } from './lesson';
import { AudioPlayer } from './sound/AudioPlayer';
import { useS3 } from './useS3';

const COMFORT = 'Not quite. Try again.';

type PageProps = {
  children: ReactNode;
  button?: ReactNode;
  /** Whether the button has just found a mistake, which may be marked out of sight. */
  isWrong?: boolean;
  /** Whether a mistake brings the page's end into sight, where the other answers are. */
  endsWithAnswers?: boolean;
};

/** A slide's content, which scrolls, above its button, which doesn't. */
export const SlidePage = ({
  children,
  button,
  isWrong = false,
  endsWithAnswers = false,
}: PageProps) => {
  const { isSheet, ground, sheet } = useSheet();
  const page = useRef<ScrollView>(null);
  const top = useRef(0);
  useAnnounced(isWrong && COMFORT);
  /** What stood right above the button, often the wrong answer itself, stays in sight. */
  const makeRoom = ({ nativeEvent }: LayoutChangeEvent) =>
    endsWithAnswers
      ? page.current?.scrollToEnd()
      : page.current?.scrollTo({ y: top.current + nativeEvent.layout.height, animated: false });
  return (
    <ThemedContainer style={ground}>
      <PageContent
        ref={page}
        onScroll={({ nativeEvent }) => (top.current = nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        contentContainerStyle={[sheet, isSheet ? styles.sheet : styles.content]}
      >
        {children}
      </PageContent>
      {isWrong && (
        <BodyText
          role="status"
          size="row"
          color={styledTheme.color.error}
          centred
          onLayout={makeRoom}
          style={styles.wrong}
        >
          {COMFORT}
        </BodyText>
      )}
      {button}
    </ThemedContainer>
  );
};

/** Names a part of a slide, more quietly than what the part says. */
export const SlideLabel = ({ children }: { children: ReactNode }) => (
  <Heading level="row" style={styles.label}>
    {children}
  </Heading>
);

export const SlideTitle = ({ children }: { children: ReactNode }) => (
  <Heading level="subtitle" style={styles.title}>
    {children}
  </Heading>
);

export const Paragraph = ({ children }: { children: ReactNode }) => <BodyText>{children}</BodyText>;

export const Instructions = ({ children }: { children?: string }) => (
  <>
    <SlideLabel>Instructions:</SlideLabel>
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
  label: { marginTop: 10, marginBottom: 2 },
  title: { marginVertical: 10 },
  wrong: { paddingTop: 10 },
  media: { marginTop: 10 },
  widePicture: { width: '100%', aspectRatio: 2.4, borderRadius: 6, marginTop: 10 },
});
