import { View } from 'react-native';
import { Text } from 'react-native-paper';

export const ErrorMessage = ({ message }: { message?: string }) => (
  <View role="alert">
    <Text style={{ margin: 20, fontSize: 20 }}>{message}</Text>
  </View>
);
