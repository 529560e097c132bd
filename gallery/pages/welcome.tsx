import { Text } from 'react-native';

export const group = 'Base';
export const title = 'Probe';
export const Page = () => <Text>Probe</Text>;
