import { useAnnounced } from '@talkvane/platform';
import {
  Image,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { FontAwesomeProSolid } from '../look/icons';
import { Colors } from '../look/palette';
import { ThemedText } from '../look/ThemedText';

export type PopupNotificationProps = {
  title: string;
  description: string;
  learnMoreText: string;
  image: ImageSourcePropType;
  navigateToDetails: () => void;
  onClose: () => void;
};

/** The card that tells a student of an award. */
export const PopupNotification = ({
  title,
  description,
  learnMoreText,
  image,
  navigateToDetails,
  onClose,
}: PopupNotificationProps) => {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  useAnnounced(title, description);
  return (
    <View style={[styles.card, { width: Math.min(width - 24, 480) }]} accessibilityRole="alert">
      <Image source={image} style={styles.image} resizeMode="cover" />
      <View style={styles.texts}>
        <ThemedText type="onBackgroundAlt" style={styles.title}>
          {title}
        </ThemedText>
        <ThemedText type="onBackgroundAlt" style={styles.description}>
          {description}
        </ThemedText>
        <Pressable accessibilityRole="button" hitSlop={5} onPress={navigateToDetails}>
          <ThemedText type="secondary" style={styles.more}>
            {learnMoreText} »
          </ThemedText>
        </Pressable>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('vtapp.shell.close')}
        hitSlop={5}
        onPress={onClose}
      >
        <FontAwesomeProSolid name="times" size={18} color={Colors.onBackgroundAlt} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    margin: 10,
    flexDirection: 'row',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.background,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.1)',
    paddingTop: 15,
    paddingBottom: 18,
    paddingRight: 18,
  },
  image: { width: 72, height: 76, alignSelf: 'center', marginHorizontal: 18 },
  texts: { flex: 1, paddingRight: 12, paddingTop: 5, justifyContent: 'space-between' },
  title: { fontSize: 18, fontWeight: 'bold', marginBottom: 12 },
  description: { fontSize: 16, marginBottom: 12 },
  more: { fontSize: 17 },
});
