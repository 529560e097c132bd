import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BodyText, Colors } from '../../ui';
import { useWeeklyChallenge } from './useWeeklyChallenge';

/** The remaining time of this week's challenge, as of the last response. Doesn't count down. */
export const RemainingTime = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { remainingTime } = useWeeklyChallenge();
  return (
    <View style={[styles.row, style]}>
      <BodyText size="small" color={Colors.onBackgroundAltSecondary}>
        {`${t('game.league.active.remainingTime')}:`}
      </BodyText>
      <BodyText size="row" color={Colors.secondary}>
        {remainingTime}
      </BodyText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
});
