import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { BodyText, Colors, Heading } from '../../ui';
import { GameRulesButton } from '../rules/GameRulesButton';
import { useFirstLeague } from '../useFirstLeague';
import { Ticket } from './Ticket';
import { TicketBox } from './TicketBox';

/** Welcomes students who haven't earned any points yet. */
export const InitialTravelerTicket = () => {
  const { t } = useTranslation();
  const league = useFirstLeague();
  if (!league) return null;
  return (
    <Ticket>
      <Heading level="section" style={styles.title}>
        {t('game.league.initial.title')}
      </Heading>
      <TicketBox>
        <View style={styles.row}>
          <Image source={league.badge} resizeMode="contain" style={styles.badge} aria-hidden />
          <View style={styles.texts}>
            <BodyText color={Colors.onBackgroundAlt}>{t('game.league.initial.youAre')}:</BodyText>
            <BodyText size="title" color={Colors.primary}>
              {league.name}
            </BodyText>
          </View>
        </View>
      </TicketBox>
      <BodyText color={Colors.onBackgroundAlt}>{t('game.league.initial.description')}</BodyText>
      <GameRulesButton size={14} section="leagues" style={styles.rules} />
    </Ticket>
  );
};

const styles = StyleSheet.create({
  title: { marginTop: 10, marginRight: 60 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  badge: { width: 48, height: 123 },
  texts: { flex: 1 },
  rules: { alignSelf: 'flex-start', marginTop: 15 },
});
