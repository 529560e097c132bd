import { TalkvaneLogo } from '@talkvane/components';
import { LinearGradient } from '@talkvane/platform';
import { isWebPlatform } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { useColors } from '../ui';

/** The school's logo at the top of the home, for students with free access. */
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

/** Extends the logo's background from the home's centered column to the edges of the window. */
const fullWindowWidth = { marginHorizontal: 'calc(50% - 50vw)' } as object;

const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingVertical: 8, ...(isWebPlatform && fullWindowWidth) },
  line: { height: 1, marginHorizontal: 16, borderRadius: 1 },
});
