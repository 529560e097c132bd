import { centeredText } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyText, Colors } from '../../ui';
import { useGameData } from '../GamificationProvider';
import { LeagueBadgeBlock } from './LeagueBadgeBlock';
import { LeagueBottomContent } from './LeagueBottomContent';
import { RemainingTime } from './RemainingTime';
import { ChallengeBadge, Ticket } from './Ticket';
import { TicketBox, TicketBoxTitle } from './TicketBox';

/** Invites a student who has played before to play again. */
export const InactiveTravelerTicket = ({ onActionPress }: { onActionPress: () => void }) => {
  const { t } = useTranslation();
  const { leagues, gameProfile } = useGameData();
  if (!leagues?.length || !gameProfile) return null;
  return (
    <View>
      <Ticket league={gameProfile.leagueName}>
        <RemainingTime style={styles.time} />
        <LeagueBadgeBlock
          leagues={leagues}
          currentLeagueIndex={leagues.findIndex(({ id }) => id === gameProfile.leagueId)}
          style={styles.leagues}
        />
        <TicketBox
          head={<TicketBoxTitle>{t('game.league.inactive.title')}</TicketBoxTitle>}
          action={{ title: t('game.league.inactive.cta'), onPress: onActionPress }}
        >
          <BodyText color={Colors.onBackgroundAlt} style={styles.text}>
            {t('game.league.inactive.description.message')}
          </BodyText>
        </TicketBox>
        <LeagueBottomContent />
      </Ticket>
      <ChallengeBadge />
    </View>
  );
};

const styles = StyleSheet.create({
  time: { marginTop: 10, marginRight: 75 },
  leagues: { marginTop: 15, marginBottom: 15 },
  text: { marginBottom: 12, ...centeredText },
});
