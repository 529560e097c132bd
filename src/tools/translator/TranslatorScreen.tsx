import { useAnnounced } from '@talkvane/platform';
import { isWebPlatform, space, textStyles } from '@talkvane/themes';
import { isAxiosError } from 'axios';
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
import {
  ActionButton,
  BodyText,
  Colors,
  Heading,
  KeyboardAvoidingPage,
  useCardLayout,
  useTextInput,
} from '../../ui';
import { ToolImage } from '../ToolImage';
import { fullWidthField, ToolCard } from '../ToolCard';
import { LanguageSelector } from './LanguageSelector';
import { TranslatorResultBox } from './TranslatorResultBox';
import { useTranslatorLanguages, useTranslatorQuery } from './translation';

const greetings: ImageSourcePropType = require('../../assets/images/tools/translator.png');

export const TranslatorScreen = () => {
  const { t } = useTranslation();
  const { background } = useCardLayout();
  const availableLanguages = useAvailableLanguages();
  const languages = useTranslatorLanguages();
  const [{ value = '', onChangeText }] = useTextInput('');
  const { data, isLoading, error, translate } = useTranslatorQuery(
    value,
    languages.fromLanguage,
    languages.toLanguage,
  );
  // Only blames the connection if the server hasn't responded at all.
  const [problem, advice] =
    isAxiosError(error) && !error.response
      ? [t('alert.titleError'), t('vtapp.kit.checkConnection')]
      : [error && t('errors.unablePerformAction')];
  useAnnounced(problem, advice);
  const nameOf = (wanted: string) =>
    availableLanguages?.find(({ code }) => code === wanted)?.language;

  const translateText = () => {
    Keyboard.dismiss();
    if (value) translate();
  };

  return (
    <KeyboardAvoidingPage style={background}>
      <ToolCard webMinHeight={260}>
        <LanguageSelector {...languages} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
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
          {isLoading && <ActivityIndicator size="large" style={styles.wait} />}
          {data && (
            <TranslatorResultBox
              result={data.translation}
              lang={data.targetLang}
              sourceLang={nameOf(data.sourceLang)}
              targetLang={nameOf(data.targetLang)}
            />
          )}
          {problem && (
            <View role="alert" style={styles.error}>
              <Heading level="title" aria-level={2}>
                {problem}
              </Heading>
              {advice && <BodyText>{advice}</BodyText>}
            </View>
          )}
          <ToolImage source={greetings} />
        </ScrollView>
      </ToolCard>
      <ActionButton
        title={t('footer.tools.translateButton')}
        disabled={!value || isLoading}
        onPress={translateText}
      />
    </KeyboardAvoidingPage>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  field: {
    ...fullWidthField,
    // Small text only in the phone apps, because browsers on phones zoom into text fields with a small font.
    ...(!isWebPlatform && textStyles.aside),
    height: 120,
    padding: 10,
    textAlignVertical: 'top',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.gray,
  },
  wait: { marginTop: 15 },
  error: { padding: space.s },
});
