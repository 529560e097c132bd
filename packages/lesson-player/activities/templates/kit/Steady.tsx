import { useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';

/** Keeps the height that a text had with its places for words, so that the page stays without them. */
export const Steady = ({ isComplete, children }: PropsWithChildren<{ isComplete: boolean }>) => {
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => !isComplete && setHeight(nativeEvent.layout.height)}
      style={isComplete && { minHeight: height, justifyContent: 'center' }}
    >
      {children}
    </View>
  );
};
