import { ImageRetry } from '@talkvane/components';
import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { shadow, useDimension, useStyledTheme } from '@talkvane/themes';
import { tutorAvatar } from './images';

const SIZE = 60;
/** Smaller on phones, where the button covers part of the page's text. */
const SMALL_SIZE = 50;

/** The round button that opens the chat. Floats in the lower right corner of its parent. */
export const ChatBotFab = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('vtapp.chatbot.open')}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { borderColor: color.white, backgroundColor: color.primary },
        isMobile && styles.small,
        pressed && styles.pressed,
      ]}
    >
      <ImageRetry source={tutorAvatar} style={styles.face} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 15,
    bottom: 15,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 3,
    overflow: 'hidden',
    ...shadow.raised,
  },
  small: { right: 10, bottom: 10, width: SMALL_SIZE, height: SMALL_SIZE },
  pressed: { opacity: 0.85 },
  face: { width: '100%', height: '100%' },
});
