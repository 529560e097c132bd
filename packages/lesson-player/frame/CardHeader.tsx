import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useColors } from '../provider';

/** The top row of a card, for its audio player or title. */
export const CardHeader = ({ children }: PropsWithChildren) => {
  const colors = useColors();
  return (
    <View
      style={{
        flexDirection: 'row',
        borderBottomWidth: 1,
        borderBottomColor: colors.separatorOnBackground,
      }}
    >
      {children}
    </View>
  );
};
