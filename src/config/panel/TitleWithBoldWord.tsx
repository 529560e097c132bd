import { Text } from 'react-native';
import { ThemedText, Typography } from '../../ui';

export const TitleWithBoldWord = ({ title, boldedWord }: { title: string; boldedWord: string }) => (
  <ThemedText style={[Typography.subtitle, Typography.centered]}>
    {title} <Text style={[Typography.bold, Typography.uppercase]}>{boldedWord}</Text>
  </ThemedText>
);
