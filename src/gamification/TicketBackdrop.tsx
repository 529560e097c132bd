import { BackgroundImage } from '@talkvane/components';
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

/** The background image behind the tickets in the game's tab and on the home. */
export const TicketBackdrop = ({
  children,
  style,
}: {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}) => (
  <BackgroundImage
    source={tile}
    resizeMode="repeat"
    imageStyle={isWebPlatform && fullWidth}
    style={style}
  >
    <View style={styles.column}>{children}</View>
  </BackgroundImage>
);

/** Stretches the background past the home's column to the edges of the window. */
const fullWidth = { width: '100vw', left: 'calc(50% - 50vw)' } as object;

const styles = StyleSheet.create({
  column: { paddingVertical: 10, paddingHorizontal: 15 },
});
