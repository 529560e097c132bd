import { useAnnounced } from '@talkvane/platform';
import { Image, Pressable, StyleSheet, type ImageSourcePropType } from 'react-native';
import { Typography } from '../look/styles';
import { ThemedContainer } from '../look/ThemedContainer';
import { ThemedText } from '../look/ThemedText';

type Props = {
  imageSource?: ImageSourcePropType;
  message?: string;
  buttonText?: string;
  onPress?: () => void;
  backText?: string;
  onBack?: () => void;
};

export const ErrorScreen = ({
  imageSource,
  message,
  buttonText,
  onPress,
  backText,
  onBack,
}: Props) => {
  useAnnounced(message);
  return (
    <ThemedContainer style={styles.screen}>
      {imageSource && <Image source={imageSource} style={styles.image} />}
      {message && (
        <ThemedText role="alert" style={[Typography.paragraph, styles.message]}>
          {message}
        </ThemedText>
      )}
      {buttonText && (
        <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
          <ThemedText type="secondary" style={[Typography.paragraph, Typography.bold]}>
            {buttonText}
          </ThemedText>
        </Pressable>
      )}
      {backText && (
        <Pressable accessibilityRole="button" onPress={onBack} style={styles.button}>
          <ThemedText style={Typography.paragraph}>{backText}</ThemedText>
        </Pressable>
      )}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', padding: 30 },
  image: { width: 100, height: 100, marginBottom: 20 },
  message: { textAlign: 'center', maxWidth: 420 },
  button: { padding: 12, marginTop: 8 },
});
