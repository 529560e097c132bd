import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

const HEIGHT = 200;
/** Less would cut the riders' heads. */
const LEAST_HEIGHT = 120;

/** The road that both plans ride along, in the room that the page has to spare. */
export const Landscape = () => {
  const [room, setRoom] = useState(0);
  return (
    <View
      aria-hidden
      style={styles.room}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      {room >= LEAST_HEIGHT && (
        <Image
          source={require('./images/road.png')}
          resizeMode="cover"
          style={{ width: '100%', height: Math.min(room, HEIGHT) }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flexGrow: 2, flexBasis: 0, alignSelf: 'stretch', justifyContent: 'flex-end' },
});
