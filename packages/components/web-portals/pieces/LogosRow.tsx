import { StyleSheet, View } from 'react-native';
import { BrisolaLogo, QuorvikLogo, TalkvaneJuniorLogo } from './logos';
import { TalkvaneLogo } from '../../icons/talkvane-logos';

export const LogosRow = () => (
  <View style={styles.row}>
    <TalkvaneLogo width={81} height={31} viewBox="0 0 120 46" />
    <QuorvikLogo />
    <TalkvaneJuniorLogo />
    <BrisolaLogo />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
