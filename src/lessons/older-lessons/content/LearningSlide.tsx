import { HtmlView } from '@talkvane/components';
import { StyleSheet, View } from 'react-native';
import type { SlideProps } from '../lesson';
import { Instructions, SlideMedia, SlidePage } from '../SlidePage';
import { useCompleteWhenShown } from './useCompleteWhenShown';

const blue = { color: '#539FBE' };
const green = { color: '#9DBA33' };
const tagStyles = { em: blue, i: blue, b: green, strong: green, ul: { paddingLeft: 10 } };

export const LearningSlide = (props: SlideProps) => {
  useCompleteWhenShown(props);
  const { slide } = props;
  return (
    <SlidePage>
      <Instructions>{slide.instructions}</Instructions>
      <SlideMedia slide={slide} />
      <View style={styles.text}>
        <HtmlView html={slide.text ?? ''} tagStyles={tagStyles} />
      </View>
    </SlidePage>
  );
};

const styles = StyleSheet.create({ text: { marginVertical: 15 } });
