import { StyleSheet } from 'react-native';
import { Loading } from '@talkvane/components';

export const StudyPlanLoadingPage = () => <Loading size="large" style={styles.indicator} />;

const styles = StyleSheet.create({ indicator: { marginTop: 100 } });
