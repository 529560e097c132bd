import { primaryFontFamily } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyText, useColors } from '../../ui';
import { brokenRules } from './profile-form';

/** The rules of a new password. Those that the `faulty` entries break tell why they are marked. */
export const PasswordRules = ({ faulty }: { faulty: string[] }) => {
  const { t } = useTranslation();
  const { background, borderColor, error } = useColors();
  const broken = faulty.map(brokenRules);
  const rules = [
    { rule: t('credentials.password.invalid.notFirstName') },
    { rule: t('credentials.password.invalid.atLeastOneNumber') },
    {
      rule: t('credentials.password.invalid.invalidChar'),
      isBroken: broken.some(({ characters }) => characters),
    },
    {
      rule: t('credentials.password.invalid.charsLength'),
      isBroken: broken.some(({ length }) => length),
    },
  ];
  return (
    <View style={[styles.box, { borderColor }]}>
      <BodyText maxFontSizeMultiplier={1.2} style={[styles.title, { backgroundColor: background }]}>
        {t('preferences.labels.password')}
      </BodyText>
      {rules.map(({ rule, isBroken }) => (
        <BodyText
          key={rule}
          size="small"
          {...(isBroken && { color: error, style: primaryFontFamily.bold })}
        >
          {`- ${rule}`}
        </BodyText>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 12, padding: 12, paddingTop: 16, borderWidth: 1, borderRadius: 14 },
  // The title stands across the upper line.
  title: { position: 'absolute', top: -13, alignSelf: 'center', paddingHorizontal: 12 },
});
