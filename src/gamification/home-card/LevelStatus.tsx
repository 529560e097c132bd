import { StyleSheet, View } from 'react-native';
import { LevelProgress, type LevelProgressProps } from '../../ui/section/LevelProgress';
import { useTicketType } from '../GamificationProvider';
import { TicketBackdrop } from '../TicketBackdrop';
import { ActiveLeagueTicket } from './ActiveLeagueTicket';
import {
  ErrorLeagueTicket,
  InactiveLeagueTicket,
  InitialLeagueTicket,
  LeagueCardSkeleton,
} from './OtherLeagueTickets';

type CardProps = { onInactiveTicketActionPress: () => void };

/** The home's smaller version of the league card in the game's tab. */
const LeagueCard = ({ onInactiveTicketActionPress }: CardProps) => {
  switch (useTicketType()) {
    case 'loading':
      return <LeagueCardSkeleton />;
    case 'error':
      return <ErrorLeagueTicket />;
    case 'initial':
      return <InitialLeagueTicket />;
    case 'active':
      return <ActiveLeagueTicket />;
    default:
      return <InactiveLeagueTicket onActionPress={onInactiveTicketActionPress} />;
  }
};

type Props = CardProps & Pick<LevelProgressProps, 'level' | 'nextLevel' | 'progress'>;

/** The student's progress in the level and in the game. */
export const LevelStatus = ({ onInactiveTicketActionPress, ...progress }: Props) => (
  <TicketBackdrop style={styles.section}>
    <LevelProgress {...progress} usePadding={false} />
    <View style={styles.card}>
      <LeagueCard onInactiveTicketActionPress={onInactiveTicketActionPress} />
    </View>
  </TicketBackdrop>
);

const styles = StyleSheet.create({
  section: { marginTop: 15 },
  card: { marginTop: 10 },
});
