import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderLogo, ModalLeftArrowButton, useColors } from '../../ui';

export const DeleteAccountHeader = ({ onBackPress }: { onBackPress: () => void }) => {
  const { background, borderColor } = useColors();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top, backgroundColor: background, borderColor }]}>
      <HeaderLogo style={styles.logo} />
      <View style={styles.back}>
        <ModalLeftArrowButton onPress={onBackPress} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { alignItems: 'center', borderBottomWidth: 1 },
  logo: { width: 100, height: 38, marginLeft: 0, marginVertical: 10 },
  back: { position: 'absolute', left: 0, bottom: 0, height: 58, justifyContent: 'center' },
});
