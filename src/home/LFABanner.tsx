import { TalkvaneLogo } from '@talkvane/components';
import { LinearGradient } from '@talkvane/platform';
import { StyleSheet, View } from 'react-native';
import { useColors } from '../ui';

/** The head of the home for students with free access. */
export const LFABanner = () => {
  const { background, backgroundVtBlue20 } = useColors();
  return (
    <View>
      <LinearGradient colors={[backgroundVtBlue20, background]} style={styles.band}>
        <TalkvaneLogo />
      </LinearGradient>
      <View style={[styles.line, { backgroundColor: backgroundVtBlue20 }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingVertical: 8 },
  line: { height: 1, marginHorizontal: 16, borderRadius: 1 },
});
