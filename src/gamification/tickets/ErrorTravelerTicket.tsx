import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';
import { BodyText, Colors } from '../../ui';
import { useRefreshGame } from '../GamificationProvider';
import { Ticket } from './Ticket';
import { TicketBox } from './TicketBox';

const icon: ImageSourcePropType = require('../../assets/images/gamification/fail-gamification-icon.png');

export const ErrorTravelerTicket = () => {
  const { t } = useTranslation();
  const updateGamificationData = useRefreshGame();
  return (
    <Ticket>
      <TicketBox head={<Image source={icon} style={styles.icon} aria-hidden />} style={styles.box}>
        <BodyText accessibilityRole="alert" color={Colors.onBackgroundAlt} centred>
          {t('game.league.error.message')}
        </BodyText>
        <BodyText
          size="row"
          accessibilityRole="button"
          color={Colors.primary}
          onPress={() => updateGamificationData(true)}
          centred
          style={styles.retry}
        >
          {t('game.league.error.tryagain')}
        </BodyText>
      </TicketBox>
    </Ticket>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 50 },
  icon: { width: 72, height: 72, marginTop: -23 },
  retry: { alignSelf: 'center', padding: 10, textDecorationLine: 'underline' },
});
