import { isWebPlatform } from '@talkvane/themes';
import type { ReactNode } from 'react';
import {
  ImageBackground,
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
  <ImageBackground source={tile} resizeMode="repeat" imageStyle={styles.tiles} style={style}>
    <View style={styles.column}>{children}</View>
  </ImageBackground>
);

/** The sky reaches past the column of the home, to the edges of the window. */
const throughWindow = { width: '100vw', left: 'calc(50% - 50vw)' } as object;

const styles = StyleSheet.create({
  // In the browser a picture has its own size unless it is told otherwise.
  tiles: { width: '100%', height: '100%', ...(isWebPlatform && throughWindow) },
  column: { paddingVertical: 10, paddingHorizontal: 15 },
});
