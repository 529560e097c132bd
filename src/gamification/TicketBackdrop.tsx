import { PictureGround } from '@talkvane/components';
import { isWebPlatform } from '@talkvane/themes';
import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

const tile: ImageSourcePropType = require('../assets/images/level-progress/bg-tile.png');

/** The sky behind the tickets of the game's tab and of the home. */
export const TicketBackdrop = ({
  children,
  style,
}: {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}) => (
  <PictureGround
    source={tile}
    resizeMode="repeat"
    imageStyle={isWebPlatform && throughWindow}
    style={style}
  >
    <View style={styles.column}>{children}</View>
  </PictureGround>
);

/** The sky reaches past the column of the home, to the edges of the window. */
const throughWindow = { width: '100vw', left: 'calc(50% - 50vw)' } as object;

const styles = StyleSheet.create({
  column: { paddingVertical: 10, paddingHorizontal: 15 },
});
