import { BodyText, Heading, ItemNumbered, VTButton } from '@talkvane/components';
import { primaryFontFamily, radii, shadow, space, useStyledTheme } from '@talkvane/themes';
import { useSingleFlight } from '@talkvane/utils';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';

const Bold = ({ children }: { children: ReactNode }) => (
  <Text style={primaryFontFamily.bold}>{children}</Text>
);

export const MyCoachBody = ({ onBookPress }: { onBookPress: () => Promise<void> }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [book, isBusy] = useSingleFlight(onBookPress);
  return (
    <View style={[styles.card, { backgroundColor: color.background }]}>
      <Heading level="section">{t('vtapp.myCoach.title')}</Heading>
      <BodyText>{t('vtapp.myCoach.content')}</BodyText>
      <BodyText size="row">{t('vtapp.myCoach.titleStep')}</BodyText>
      <View>
        <ItemNumbered
          number={1}
          numberBold
          theme="light"
          description={
            <>
              <Bold>{t('vtapp.myCoach.step1.1')}</Bold> {t('vtapp.myCoach.step1.2')}{' '}
              <Bold>{t('vtapp.myCoach.step1.3')}</Bold> {t('vtapp.myCoach.step1.4')}
            </>
          }
        />
        <ItemNumbered
          number={2}
          numberBold
          theme="light"
          description={
            <>
              <Bold>{t('vtapp.myCoach.step2.1')}</Bold> {t('vtapp.myCoach.step2.2')}
            </>
          }
        />
      </View>
      <View style={[styles.notice, { borderColor: color.primary }]}>
        <BodyText size="small">
          <Bold>{t('vtapp.myCoach.importantTitle')}</Bold> {t('vtapp.myCoach.importantText')}
        </BodyText>
      </View>
      <VTButton type="accent" loading={isBusy} onPress={book} style={styles.button}>
        {t('vtapp.myCoach.bookClass')}
      </VTButton>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: radii.card, padding: space.l, gap: space.m, ...shadow.card },
  notice: { borderWidth: 1, borderLeftWidth: 6, borderRadius: radii.chip, padding: space.m },
  button: { alignSelf: 'flex-start' },
});
