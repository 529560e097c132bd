import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';
import { ThemedText } from '../../ui';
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
        <ThemedText accessibilityRole="alert" type="onBackgroundAlt" style={styles.text}>
          {t('game.league.error.message')}
        </ThemedText>
        <ThemedText
          accessibilityRole="button"
          type="primary"
          onPress={() => updateGamificationData(true)}
          style={[styles.text, styles.retry]}
        >
          {t('game.league.error.tryagain')}
        </ThemedText>
      </TicketBox>
    </Ticket>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 50 },
  icon: { width: 72, height: 72, marginTop: -23 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  retry: { alignSelf: 'center', padding: 10, fontWeight: 'bold', textDecorationLine: 'underline' },
});
