import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { HoverableButton } from '@talkvane/components';
import { settings } from '@talkvane/platform';
import { Icon } from '../pieces';
import { useColors } from '../provider';
import { openURL } from './openURL';

/** Encodes a text for a URL. Decodes it first, because some translations are already encoded. */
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
    <HoverableButton
      accessibilityRole="link"
      accessibilityLabel={t('sectionComplete.share')}
      onPress={share}
      style={styles.button}
    >
      {() => <Icon name="twitter" type="brand" size={16} color={colors.primary} />}
    </HoverableButton>
  );
};

const styles = StyleSheet.create({ button: { padding: 12 } });
