import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { ThemedText } from '../../ui';
import { GameRulesButton } from '../rules/GameRulesButton';
import { useFirstLeague } from '../useFirstLeague';
import { Ticket } from './Ticket';
import { TicketBox } from './TicketBox';

/** Welcomes a student who hasn't earned anything yet. */
export const InitialTravelerTicket = () => {
  const { t } = useTranslation();
  const league = useFirstLeague();
  if (!league) return null;
  return (
    <Ticket>
      <ThemedText accessibilityRole="header" style={styles.title}>
        {t('game.league.initial.title')}
      </ThemedText>
      <TicketBox>
        <View style={styles.row}>
          <Image source={league.badge} resizeMode="contain" style={styles.badge} aria-hidden />
          <View style={styles.texts}>
            <ThemedText type="onBackgroundAlt" style={styles.text}>
              {t('game.league.initial.youAre')}:
            </ThemedText>
            <ThemedText type="primary" style={styles.league}>
              {league.name}
            </ThemedText>
          </View>
        </View>
      </TicketBox>
      <ThemedText type="onBackgroundAlt" style={styles.text}>
        {t('game.league.initial.description')}
      </ThemedText>
      <GameRulesButton size={14} section="leagues" style={styles.rules} />
    </Ticket>
  );
};

const styles = StyleSheet.create({
  title: { marginTop: 10, marginRight: 60, fontSize: 20, lineHeight: 26, fontWeight: 'bold' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  badge: { width: 48, height: 123 },
  texts: { flex: 1 },
  text: { fontSize: 16, lineHeight: 24 },
  league: { fontSize: 24, lineHeight: 30, fontWeight: 'bold' },
  rules: { alignSelf: 'flex-start', marginTop: 15 },
});
