import { StyleSheet, View } from 'react-native';
import { useGameData } from '../GamificationProvider';
import { LeaderBoardList } from './LeaderBoardList';
import { LeagueBadgeBlock } from './LeagueBadgeBlock';
import { LeagueBottomContent } from './LeagueBottomContent';
import { RemainingTime } from './RemainingTime';
import { ChallengeBadge, Ticket } from './Ticket';

/** The student's league and this week's leader board. */
export default function ActiveTravelerTicket() {
  const { leagues, leaderBoards, gameProfile } = useGameData();
  if (!leagues?.length || !leaderBoards || !gameProfile) return null;
  return (
    <View>
      <Ticket league={leaderBoards.leagueName}>
        <RemainingTime style={styles.time} />
        <View style={styles.column}>
          <LeagueBadgeBlock
            leagues={leagues}
            currentLeagueIndex={leagues.findIndex(({ id }) => id === leaderBoards.leagueId)}
            style={styles.leagues}
          />
          <LeaderBoardList board={leaderBoards} />
          <LeagueBottomContent />
        </View>
      </Ticket>
      <ChallengeBadge />
    </View>
  );
}

const styles = StyleSheet.create({
  time: { marginTop: 10, marginRight: 75 },
  column: { marginTop: 15, marginBottom: 5, paddingRight: 15 },
  leagues: { marginBottom: 15 },
});
