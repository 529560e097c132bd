import { StyleSheet, TouchableOpacity } from 'react-native';
import { useTranslation } from 'react-i18next';
import { settings } from '@talkvane/platform';
import { Icon } from '../atoms';
import { useColors } from '../provider';
import { openURL } from './openURL';

/** Some languages' texts arrive encoded already. */
const encodeOnce = (text: string) => {
  try {
    return encodeURIComponent(decodeURIComponent(text));
  } catch {
    return encodeURIComponent(text);
  }
};

export const ShareButton = () => {
  const { t } = useTranslation();
  const colors = useColors();
  const share = () => {
    const text = encodeOnce(t('sectionComplete.twitterMessage'));
    openURL(`${settings.twitterUrl}/intent/tweet?text=${text}`);
  };
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={t('sectionComplete.share')}
      onPress={share}
      style={styles.button}
    >
      <Icon name="twitter" type="brand" size={16} color={colors.primary} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ button: { padding: 12 } });
