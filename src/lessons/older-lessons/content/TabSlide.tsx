import { radii, shadow } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { BodyText } from '../../../ui';
import { Grid } from '../../../ui/Grid';
import type { SlideProps, WordCard } from '../lesson';
import { SlidePage, SlideTitle } from '../SlidePage';
import { AudioPlayer } from '../sound/AudioPlayer';
import { useS3 } from '../useS3';
import { useCompleteWhenShown } from './useCompleteWhenShown';

const ItemCard = ({ card }: { card: WordCard }) => {
  const { s3Audio, s3Image } = useS3();
  return (
    <View style={styles.card}>
      <AudioPlayer isMini url={s3Audio(card.wordaudio)} imageUrl={s3Image(card.image)} />
      <View style={styles.texts}>
        <SlideTitle>{card.word}</SlideTitle>
        <BodyText>{card.definition}</BodyText>
      </View>
    </View>
  );
};

/** New words with images. Pressing an image plays the word. */
export const TabSlide = (props: SlideProps) => {
  useCompleteWhenShown(props);
  return (
    <SlidePage>
      <SlideTitle>Scroll to learn new words.</SlideTitle>
      <Grid itemWidth={150}>
        {props.slide.tabs?.map((card, index) => (
          <ItemCard key={index} card={card} />
        ))}
      </Grid>
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: radii.field,
    overflow: 'hidden',
    backgroundColor: 'white',
    ...shadow.card,
  },
  texts: { padding: 10, gap: 5 },
});
