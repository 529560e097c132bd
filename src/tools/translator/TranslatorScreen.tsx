import {
  fieldText,
  isWebPlatform,
  pageColumn,
  space,
  textStyles,
  useStyledTheme,
} from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Keyboard, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { ActivityIndicator, MD2Colors } from 'react-native-paper';
import { useAvailableLanguages } from '../../config';
import { ActionButton, bandOf, BodyText, FailedState, TypingPage, useTextInput } from '../../ui';
import { fieldOnPaper, Paper } from '../Paper';
import { LanguageSelector } from './LanguageSelector';
import { TranslatorResultBox } from './TranslatorResultBox';
import { useTranslatorLanguages, useTranslatorQuery } from './useTranslator';

export const TranslatorScreen = () => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const availableLanguages = useAvailableLanguages();
  const languages = useTranslatorLanguages();
  const { fromLanguage, toLanguage } = languages;
  const [{ value = '', onChangeText }] = useTextInput('');
  const { data, isLoading, error, translate } = useTranslatorQuery(value, fromLanguage, toLanguage);
  const nameOf = (wanted: string) =>
    availableLanguages?.find(({ code }) => code === wanted)?.language;

  const translateText = () => {
    Keyboard.dismiss();
    if (value) translate();
  };

  return (
    <TypingPage>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={[styles.top, bandOf(color.lightPrimary)]}>
          <Paper>
            <LanguageSelector {...languages} />
            <TextInput
              multiline
              autoCorrect={false}
              value={value}
              onChangeText={onChangeText}
              placeholder={t('footer.tools.translatePlaceholder')}
              accessibilityLabel={t('footer.tools.translatePlaceholder')}
              placeholderTextColor={MD2Colors.grey600}
              style={styles.field}
            />
          </Paper>
        </View>
        <View style={styles.answer}>
          {isLoading && <ActivityIndicator size="large" />}
          {data && (
            <TranslatorResultBox
              result={data.translation}
              sourceLang={nameOf(data.sourceLang)}
              targetLang={nameOf(data.targetLang)}
            />
          )}
          {error && <FailedState title={t('alert.titleError')} onRetry={translate} />}
          {fromLanguage === toLanguage && !data && !error && !isLoading && (
            <BodyText centred color={color.dark2}>
              {t('vtapp.tools.sameLanguage')}
            </BodyText>
          )}
        </View>
      </ScrollView>
      <ActionButton
        title={t('footer.tools.translateButton')}
        disabled={!value || isLoading}
        onPress={translateText}
      />
    </TypingPage>
  );
};

const styles = StyleSheet.create({
  page: pageColumn,
  top: { padding: space.m, paddingBottom: space.l },
  field: {
    ...(isWebPlatform ? fieldText : textStyles.aside),
    ...fieldOnPaper,
    height: 120,
    padding: space.m,
    // Phones' browsers zoom into smaller writing.
    textAlignVertical: 'top',
  },
  answer: { paddingVertical: space.l, paddingHorizontal: space.m },
});
