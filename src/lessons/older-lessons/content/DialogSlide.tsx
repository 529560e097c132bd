import { primaryFontFamily } from '@talkvane/themes';
import { uniqueList } from '@talkvane/utils';
import { StyleSheet, Text, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText } from '../../../ui';
import type { DialogLine, SlideProps } from '../lesson';
import { Instructions, SlideMedia, SlidePage, SlideTitle } from '../SlidePage';
import { useCompleteWhenShown } from './useCompleteWhenShown';

/** Puts speakers alternately on the left and on the right, in the order in which they first speak. */
const isOnTheRight = (dialog: DialogLine[]) => {
  const speakers = uniqueList(dialog.map(({ speaker }) => speaker));
  return ({ speaker }: DialogLine) => speakers.indexOf(speaker) % 2 === 1;
};

const Bubbles = ({ dialog }: { dialog: DialogLine[] }) => {
  const isRight = isOnTheRight(dialog);
  return dialog.map((line, index) => (
    <View key={index} style={[styles.bubble, isRight(line) && styles.right]}>
      <BodyText>
        <Text style={primaryFontFamily.bold}>{line.speaker}:</Text> {line.line}
      </BodyText>
    </View>
  ));
};

export const DialogSlide = (props: SlideProps) => {
  useCompleteWhenShown(props);
  const { slide } = props;
  return (
    <SlidePage>
      <Instructions>{slide.instructions}</Instructions>
      {!!slide.audio && <SlideMedia slide={slide} />}
      {slide.dialog && (
        <>
          <SlideTitle>Dialog</SlideTitle>
          <Bubbles dialog={slide.dialog} />
        </>
      )}
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  bubble: {
    width: '75%',
    padding: 12,
    marginBottom: 10,
    borderWidth: 3,
    borderRadius: 12,
    borderColor: MD2Colors.grey200,
    backgroundColor: 'white',
  },
  right: { alignSelf: 'flex-end', backgroundColor: MD2Colors.grey200 },
});
