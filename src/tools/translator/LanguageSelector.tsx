import { ChoiceMenu, VTButton } from '@talkvane/components';
import { StyleSheet, View } from 'react-native';
import { IconButton, MD2Colors } from 'react-native-paper';
import { useTranslation } from 'react-i18next';
import { useAvailableLanguages } from '../../config';
import { FontAwesomePro, theme } from '../../ui';
import type { useTranslatorLanguages } from './translation';

type DropdownProps = {
  /** The label for screen readers: "From" or "To". */
  name: string;
  selectedLanguage: string;
  setLanguage: (code: string) => void;
};

const LanguageSelectorDropdown = ({ name, selectedLanguage, setLanguage }: DropdownProps) => {
  const availableLanguages = useAvailableLanguages() ?? [];
  const selected = availableLanguages.find(({ code }) => code === selectedLanguage)?.language ?? '';
  return (
    <View style={styles.dropdown}>
      <ChoiceMenu
        anchor={(open) => (
          <VTButton mode="text" accessibilityLabel={`${name}: ${selected}`} onPress={open}>
            {selected}
          </VTButton>
        )}
        choices={[...availableLanguages]
          .sort((a, b) => a.language.localeCompare(b.language))
          .map(({ code, language }) => ({ title: language, onPress: () => setLanguage(code) }))}
      />
    </View>
  );
};

export const LanguageSelector = (languages: ReturnType<typeof useTranslatorLanguages>) => {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <LanguageSelectorDropdown
        name={t('vtapp.tools.from')}
        selectedLanguage={languages.fromLanguage}
        setLanguage={languages.setFromLanguage}
      />
      <IconButton
        accessibilityLabel={t('vtapp.tools.swap')}
        onPress={languages.switchLanguages}
        icon={() => <FontAwesomePro name="exchange" size={18} color={theme.colors.primary} />}
      />
      <LanguageSelectorDropdown
        name={t('vtapp.tools.to')}
        selectedLanguage={languages.toLanguage}
        setLanguage={languages.setToLanguage}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: MD2Colors.grey100,
  },
  dropdown: { minWidth: '33.33%' },
});
