import { HtmlView } from '@talkvane/components';
import { StyleSheet, View } from 'react-native';
import { BodyText, Heading } from '../../../ui';
import type { SlideProps } from '../lesson';
import { SlidePage, WideImage } from '../SlidePage';
import { useCompleteWhenShown } from './useCompleteWhenShown';

const Vocabulary = ({ words }: { words?: string }) =>
  words ? (
    <View style={styles.vocabulary}>
      <BodyText bold>Vocabulary</BodyText>
      <BodyText>{words.trim()}.</BodyText>
    </View>
  ) : null;

/** The first slide of a lesson or review. */
export const TitleSlide = ({ image, ...props }: SlideProps & { image: string | null }) => {
  useCompleteWhenShown(props);
  const { title, objective, summary, vocab } = props.slide;
  return (
    <SlidePage>
      <Heading level="display" style={styles.title}>
        {title}
      </Heading>
      <BodyText>{objective}</BodyText>
      <WideImage url={image} />
      <View style={styles.summary}>
        <HtmlView html={summary ?? ''} />
      </View>
      <Vocabulary words={vocab} />
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  title: { marginVertical: 15 },
  summary: { marginVertical: 15 },
  vocabulary: { marginVertical: 5 },
});
