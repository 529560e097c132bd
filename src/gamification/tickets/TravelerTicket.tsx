import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { homeStackParams, TabRoute } from '../../navigation/routes';
import { useTicketType } from '../GamificationProvider';
import ActiveTravelerTicket from './ActiveTravelerTicket';
import { ErrorTravelerTicket } from './ErrorTravelerTicket';
import { InactiveTravelerTicket } from './InactiveTravelerTicket';
import { InitialTravelerTicket } from './InitialTravelerTicket';
import { LastPerformanceTravelerTicket } from './LastPerformanceTravelerTicket';
import { LeagueCardSkeleton } from './skeletons';

const TravelerTicketContent = () => {
  const navigation = useNavigation();
  const onInactiveCTAPress = () =>
    navigation.navigate(TabRoute.HOME_STACK, homeStackParams('lesson'));
  switch (useTicketType()) {
    case 'loading':
      return <LeagueCardSkeleton />;
    case 'error':
      return <ErrorTravelerTicket />;
    case 'initial':
      return <InitialTravelerTicket />;
    case 'active':
      return <ActiveTravelerTicket />;
    case 'last-result':
      return <LastPerformanceTravelerTicket onActionPress={onInactiveCTAPress} />;
    case 'inactive':
      return <InactiveTravelerTicket onActionPress={onInactiveCTAPress} />;
  }
};

/** The card in the game's tab that looks like a ticket. Shows the student's league, or invites them to play. */
export const TravelerTicket = () => (
  <View style={styles.box}>
    <TravelerTicketContent />
  </View>
);

const styles = StyleSheet.create({ box: { width: '100%', maxWidth: 550, alignSelf: 'center' } });
