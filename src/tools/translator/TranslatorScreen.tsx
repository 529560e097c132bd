import { useAnnounced } from '@talkvane/platform';
import { fieldText, isWebPlatform, space, textStyles, pageColumn } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Keyboard, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { ActivityIndicator, MD2Colors } from 'react-native-paper';
import { useAvailableLanguages } from '../../config';
import { ActionButton, BodyText, Heading, TypingPage, useTextInput } from '../../ui';
import { fieldOnPaper, Paper } from '../Paper';
import { LanguageSelector } from './LanguageSelector';
import { TranslatorResultBox } from './TranslatorResultBox';
import { useTranslatorLanguages, useTranslatorQuery } from './useTranslator';

export const TranslatorScreen = () => {
  const { t } = useTranslation();
  const availableLanguages = useAvailableLanguages();
  const languages = useTranslatorLanguages();
  const [{ value = '', onChangeText }] = useTextInput('');
  const { data, isLoading, error, translate } = useTranslatorQuery(
    value,
    languages.fromLanguage,
    languages.toLanguage,
  );
  useAnnounced(error?.message);
  const nameOf = (wanted: string) =>
    availableLanguages?.find(({ code }) => code === wanted)?.language;

  const translateText = () => {
    Keyboard.dismiss();
    if (value) translate();
  };

  return (
    <TypingPage>
      <View style={styles.page}>
        <Paper>
          <LanguageSelector {...languages} />
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.fill}>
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
            {isLoading && <ActivityIndicator size="large" style={styles.waiting} />}
            {data && (
              <TranslatorResultBox
                result={data.translation}
                sourceLang={nameOf(data.sourceLang)}
                targetLang={nameOf(data.targetLang)}
              />
            )}
            {error && (
              <View role="alert" style={styles.error}>
                <Heading level="section">{t('alert.titleError')}</Heading>
                <BodyText>{error.message}</BodyText>
              </View>
            )}
          </ScrollView>
        </Paper>
        <ActionButton
          title={t('footer.tools.translateButton')}
          disabled={!value || isLoading}
          onPress={translateText}
        />
      </View>
    </TypingPage>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, ...pageColumn },
  fill: { flex: 1 },
  field: {
    ...(isWebPlatform ? fieldText : textStyles.aside),
    ...fieldOnPaper,
    height: 120,
    padding: space.m,
    // Phones' browsers zoom into smaller writing.
    textAlignVertical: 'top',
    borderBottomWidth: 1,
    borderColor: MD2Colors.grey300,
  },
  waiting: { marginTop: 15 },
  error: { gap: space.xs, padding: space.m },
});
