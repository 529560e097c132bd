import { StyleSheet, View } from 'react-native';
import { orderingFood } from '../../school/seed/slide-lessons';
import { LessonPlayer } from '../../src/lessons/older-lessons/player/LessonPlayer';
import { AppFrame } from '../../src/start/AppFrame';
import { queryClient } from '../../src/start/queryClient';

export const group = 'Lesson player';
export const title = 'Lesson of the older format';
export const isFullScreen = true;

/** The number of the first slide, set in the URL before the "#": `?slide=4`. */
const slide = Number(new URLSearchParams(window.location.search).get('slide') ?? 1);

export const Page = () => (
  <AppFrame queryClient={queryClient}>
    <View style={styles.window}>
      <LessonPlayer
        isHelper
        lesson={orderingFood}
        bookmark={slide - 1}
        bookmarkSlide={async () => {}}
        setComplete={() => {}}
      />
    </View>
  </AppFrame>
);

const styles = StyleSheet.create({ window: { flex: 1, backgroundColor: 'white' } });
