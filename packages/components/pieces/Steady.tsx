import { useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';

/**
 * Keeps the greatest height that its words had at this width, so that what lies below stays in place.
 * `least` is how high they will be at last.
 */
export const Steady = ({ least = 0, children }: PropsWithChildren<{ least?: number }>) => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={{ minHeight: Math.max(least, size.height), justifyContent: 'center' }}>
      <View
        onLayout={({ nativeEvent: { layout } }) =>
          setSize(({ width, height }) => ({
            width: layout.width,
            height: layout.width === width ? Math.max(height, layout.height) : layout.height,
          }))
        }
      >
        {children}
      </View>
    </View>
  );
};

/** Keeps the room of a piece that was taken out, so that the others stay under the finger. */
export const Room = ({ isEmpty, children }: PropsWithChildren<{ isEmpty: boolean }>) => {
  const [size, setSize] = useState({});
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        if (!isEmpty) setSize({ width: layout.width, height: layout.height });
      }}
      // A piece flies over empty places.
      style={isEmpty ? size : { zIndex: 1 }}
    >
      {children}
    </View>
  );
};
