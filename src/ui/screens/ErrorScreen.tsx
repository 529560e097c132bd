import { BodyText } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { Image, Pressable, StyleSheet, type ImageSourcePropType } from 'react-native';
import { ThemedContainer } from '../look/ThemedContainer';
import { Colors } from '../look/palette';

type Props = {
  imageSource?: ImageSourcePropType;
  message?: string;
  buttonText?: string;
  onPress?: () => void;
};

export const ErrorScreen = ({ imageSource, message, buttonText, onPress }: Props) => {
  useAnnounced(message);
  return (
    <ThemedContainer style={styles.screen}>
      {imageSource && <Image source={imageSource} style={styles.image} />}
      {message && (
        <BodyText role="alert" centered style={styles.message}>
          {message}
        </BodyText>
      )}
      {buttonText && (
        <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
          <BodyText color={Colors.secondary}>{buttonText}</BodyText>
        </Pressable>
      )}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', padding: 30 },
  image: { width: 100, height: 100, marginBottom: 20 },
  message: { maxWidth: 420 },
  button: { padding: 12, marginTop: 8 },
});
