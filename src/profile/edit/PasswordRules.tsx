import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyText, useColors } from '../../ui';

const rules = ['notFirstName', 'atLeastOneNumber', 'invalidChar', 'charsLength'];

export const PasswordRules = () => {
  const { t } = useTranslation();
  const { background, borderColor } = useColors();
  return (
    <View style={[styles.box, { borderColor }]}>
      <BodyText maxFontSizeMultiplier={1.2} style={[styles.title, { backgroundColor: background }]}>
        {t('preferences.labels.password')}
      </BodyText>
      {rules.map((rule) => (
        <BodyText key={rule} size="small">
          {`- ${t(`credentials.password.invalid.${rule}`)}`}
        </BodyText>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 12, padding: 12, paddingTop: 16, borderWidth: 1, borderRadius: 14 },
  // Places the title on the box's upper border.
  title: { position: 'absolute', top: -13, alignSelf: 'center', paddingHorizontal: 12 },
});
