import { View, type StyleProp, type ViewStyle } from 'react-native';
import { VimeoPlayer } from '@talkvane/components';
import { isLowWindow, maxWidthBox, windowHeight } from '../../pieces';
import { VIDEO_RATIO_16_9 } from '../types';

/** The slide's video. In low windows, it is smaller, so that its controls and the question are in view. */
export const SlideVideo = ({ src, style }: { src?: string; style?: StyleProp<ViewStyle> }) => {
  const maxWidth = (windowHeight() / 2) * VIDEO_RATIO_16_9;
  return (
    <View style={[maxWidthBox, style, isLowWindow() && { maxWidth }]}>
      <VimeoPlayer src={src} ratio={VIDEO_RATIO_16_9} />
    </View>
  );
};
