import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { AnimatedSignMessage, AnimatedStick } from './sign';
import { AnimatedCloud, AnimatedPaperPlaneLeftRight, AnimatedPaperPlaneRightLeft } from './sky';

/** The scene that students see once they have reached the day's message limit. */
export const OverMessagesQuota = ({ height }: { height?: number }) => {
  const { color } = useStyledTheme();
  const window = useWindowDimensions();
  const h = height ?? window.height;
  return (
    <View style={[styles.scene, { backgroundColor: color.lightPrimary }]}>
      <AnimatedPaperPlaneRightLeft top={180} right={0} delay={2000} />
      <AnimatedPaperPlaneLeftRight bottom={120} left={0} delay={6000} />
      <AnimatedStick stickHeight={0.9 * h} />
      <AnimatedCloud top={20} right={20} delay={200} />
      <AnimatedCloud size="large" top={80} right={16} delay={1000} />
      <AnimatedCloud size="large" top={40} left={8} />
      <AnimatedCloud top={120} left={80} delay={800} />
      <AnimatedSignMessage top={0.15 * h} />
    </View>
  );
};

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden', alignItems: 'center' },
});
