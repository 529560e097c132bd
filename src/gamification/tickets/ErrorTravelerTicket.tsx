import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';
import { GameFailed } from '../home-card/OtherLeagueTickets';
import { Ticket } from './Ticket';
import { TicketBox } from './TicketBox';

const icon: ImageSourcePropType = require('../../assets/images/gamification/fail-gamification-icon.png');

export const ErrorTravelerTicket = () => (
  <Ticket>
    <TicketBox head={<Image source={icon} style={styles.icon} aria-hidden />} style={styles.box}>
      <GameFailed />
    </TicketBox>
  </Ticket>
);

const styles = StyleSheet.create({
  box: { marginTop: 50 },
  icon: { width: 72, height: 72, marginTop: -23 },
});
