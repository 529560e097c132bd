import { BodyText } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { SizeBreakpoint } from '@talkvane/themes';
import {
  Dimensions,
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

export type PopupNotificationProps = {
  title: string;
  description: string;
  learnMoreText: string;
  image: ImageSourcePropType;
  navigateToDetails: () => void;
  onClose: () => void;
};

const { width: widthAtStart } = Dimensions.get('window');
const cardWidth = widthAtStart > SizeBreakpoint.MD ? 480 : widthAtStart - 24;

/** The card that announces an award. */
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
    <View
      style={[styles.card, { width: Math.min(cardWidth, width - 24) }]}
      accessibilityRole="alert"
    >
      <Image source={image} style={styles.image} resizeMode="cover" />
      <View style={styles.texts}>
        <BodyText size="subtitle" color={Colors.onBackgroundAlt} style={styles.text}>
          {title}
        </BodyText>
        <BodyText color={Colors.onBackgroundAlt} style={styles.text}>
          {description}
        </BodyText>
        <Pressable accessibilityRole="button" hitSlop={5} onPress={navigateToDetails}>
          <BodyText size="lead" color={Colors.secondary}>
            {learnMoreText} »
          </BodyText>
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
  text: { marginBottom: 12 },
});
