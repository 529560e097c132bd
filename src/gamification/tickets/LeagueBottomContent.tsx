import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View } from 'react-native';
import { RootRoute } from '../../navigation/routes';
import { Colors, ThemedText } from '../../ui';
import { useStanding } from '../GamificationProvider';
import { abbreviateNumber, scale, TooltipPassiveWrapper } from '../league-card';

/** Up to this many digits a total shows in full, so there is nothing to explain. */
const SHORT = 4;

/** The student's points, and the way to the rules. */
export const LeagueBottomContent = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [isExplained, setIsExplained] = useState(false);
  const total = useStanding().gameProfile?.totalPoints ?? 0;
  return (
    <View style={styles.row}>
      <View style={styles.total}>
        <TooltipPassiveWrapper
          isFirst
          message={<ThemedText style={styles.message}>{total.toLocaleString()}</ThemedText>}
          visible={isExplained}
          onPress={() => setIsExplained(`${total}`.length > SHORT && !isExplained)}
        >
          <ThemedText
            type="onBackgroundAlt"
            style={[styles.number, { fontSize: scale(18), lineHeight: scale(24) }]}
          >
            {abbreviateNumber(total)}
          </ThemedText>
        </TooltipPassiveWrapper>
        <View style={styles.unitBox}>
          <ThemedText
            type="onBackgroundAlt"
            style={[styles.unit, { fontSize: scale(14), lineHeight: scale(18) }]}
          >
            {t('game.point.unitTotal')}
          </ThemedText>
        </View>
      </View>
      <ThemedText
        type="onBackgroundAltSecondary"
        accessibilityRole="link"
        onPress={() => navigation.navigate(RootRoute.GAME_RULES, { section: 'leagues' })}
        style={[styles.link, { fontSize: scale(15), lineHeight: scale(22) }]}
      >
        {t('game.league.rulesCta')}
      </ThemedText>
    </View>
  );
};

const isIos = Platform.OS === 'ios';
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    marginTop: 20,
  },
  total: { flexDirection: 'row', alignItems: 'center' },
  message: { fontSize: 14, lineHeight: 18, fontWeight: '600', textAlign: 'center' },
  number: { fontWeight: 'bold' },
  unitBox: {
    marginLeft: 5,
    paddingVertical: 1,
    paddingLeft: isIos ? 2 : 4,
    paddingRight: 2,
    borderWidth: 1,
    borderColor: Colors.onBackgroundAlt,
  },
  unit: { fontWeight: isIos ? '900' : '700' },
  link: { textDecorationLine: 'underline' },
});
