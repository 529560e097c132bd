import { ThemedText, Typography } from '../../ui';

export const TitleWithBoldWord = ({ title, boldedWord }: { title: string; boldedWord: string }) => (
  <ThemedText style={[Typography.subtitle, Typography.centered]}>
    {title} <ThemedText style={[Typography.bold, Typography.uppercase]}>{boldedWord}</ThemedText>
  </ThemedText>
);
