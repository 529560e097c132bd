import {
  fieldText,
  isWebPlatform,
  pageColumn,
  space,
  textStyles,
  useStyledTheme,
} from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import {
  Keyboard,
  ScrollView,
  StyleSheet,
  TextInput,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { ActivityIndicator, MD2Colors } from 'react-native-paper';
import { useAvailableLanguages } from '../../config';
import { ActionButton, BodyText, FailedState, TypingPage, useTextInput } from '../../ui';
import { fieldOnPaper, Paper } from '../Paper';
import { ToolPicture } from '../ToolPicture';
import { LanguageSelector } from './LanguageSelector';
import { TranslatorResultBox } from './TranslatorResultBox';
import { useTranslatorLanguages, useTranslatorQuery } from './useTranslator';

const greetings: ImageSourcePropType = require('../../assets/images/tools/translator.png');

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
    <TypingPage style={{ backgroundColor: color.lightPrimary }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.page}
      >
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
          <View style={[styles.answer, { backgroundColor: color.blueMediumJr }]}>
            {isLoading && <ActivityIndicator size="large" style={styles.wait} />}
            {data && (
              <TranslatorResultBox
                result={data.translation}
                sourceLang={nameOf(data.sourceLang)}
                targetLang={nameOf(data.targetLang)}
              />
            )}
            {error && <FailedState title={t('alert.titleError')} onRetry={translate} />}
            {!data && !error && !isLoading && (
              <>
                <ToolPicture source={greetings} />
                {fromLanguage === toLanguage && (
                  <BodyText size="small" centred color={color.dark2} style={styles.hint}>
                    {t('vtapp.tools.sameLanguage')}
                  </BodyText>
                )}
              </>
            )}
          </View>
        </Paper>
      </ScrollView>
      <ActionButton
        title={t('footer.tools.translateButton')}
        disabled={!value || isLoading}
        onPress={translateText}
      />
      {data && (
        <View style={styles.end}>
          <ToolPicture source={greetings} />
        </View>
      )}
    </TypingPage>
  );
};

const styles = StyleSheet.create({
  // The button follows the text: on high windows it would stand far below.
  scroll: { flexGrow: 0 },
  page: { ...pageColumn, padding: space.m, paddingBottom: space.s },
  field: {
    ...(isWebPlatform ? fieldText : textStyles.aside),
    ...fieldOnPaper,
    height: 120,
    padding: space.m,
    // Phones' browsers zoom into smaller writing.
    textAlignVertical: 'top',
  },
  answer: { minHeight: 210 },
  end: { flex: 1, justifyContent: 'flex-end' },
  wait: { marginTop: space.m },
  hint: { paddingHorizontal: space.m, paddingBottom: space.m },
});
