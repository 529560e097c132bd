import { useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';

/**
 * A view that stays as high as its tallest content so far, so that the content below doesn't move. Starts
 * again when its width changes. `minHeight` is the expected final height.
 */
export const KeepHeight = ({
  minHeight = 0,
  children,
}: PropsWithChildren<{ minHeight?: number }>) => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={{ minHeight: Math.max(minHeight, size.height), justifyContent: 'center' }}>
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

/** Keeps the space of a child that was removed, so that its neighbors don't move. */
export const KeepSpace = ({ isEmpty, children }: PropsWithChildren<{ isEmpty: boolean }>) => {
  const [size, setSize] = useState({});
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        if (!isEmpty) setSize({ width: layout.width, height: layout.height });
      }}
      // Renders a moving child above the empty spaces of its neighbors.
      style={isEmpty ? size : { zIndex: 1 }}
    >
      {children}
    </View>
  );
};
