import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Arrival } from './Arrival';

const classmates = [require('../assets/cheer-left.png'), require('../assets/cheer-right.png')];
const SHAPE = 560 / 332;
/** With less room nobody would know them. */
const LEAST_HEIGHT = 80;
/** From here on there is a corner for each pair beside the lesson's card. */
const CORNERS_FROM = { width: 1100, height: 600 };

export const useHasCorners = () => {
  const { width, height } = useWindowDimensions();
  return width >= CORNERS_FROM.width && height >= CORNERS_FROM.height;
};

/** Classmates come up from behind the footer and cheer, in what the page leaves free. */
export const Cheer = ({ isBelow = false }: { isBelow?: boolean }) => {
  const hasCorners = useHasCorners() && !isBelow;
  const [box, setBox] = useState({ width: 0, height: 0 });
  const width = Math.min(hasCorners ? box.width / 2 - 300 : box.width / 2, box.height * SHAPE);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}
      style={[styles.row, hasCorners ? styles.corners : styles.rest]}
    >
      {box.height >= LEAST_HEIGHT &&
        classmates.map((source, pair) => (
          <Arrival key={pair} turn={5 + 2 * pair} from={150}>
            <Image source={source} style={{ width, height: width / SHAPE }} />
          </Arrival>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden', pointerEvents: 'none' },
  corners: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 200,
    paddingHorizontal: 20,
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  /** Takes no room from the texts; the page ends 25 below them. */
  rest: {
    flexGrow: 4,
    flexBasis: 0,
    maxHeight: 190,
    marginBottom: -25,
    justifyContent: 'center',
    alignItems: 'flex-end',
  },
});
