import { useNavigation } from '@react-navigation/native';
import { textOfSize } from '@talkvane/themes';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View } from 'react-native';
import { RootRoute } from '../../navigation/routes';
import { BodyText, Colors } from '../../ui';
import { useGameData } from '../GamificationProvider';
import { abbreviateNumber, formatNumber, scale, TooltipPassiveWrapper } from '../league-card';

/** A total with more digits is abbreviated, and a tooltip shows the exact number. */
const MAX_FULL_DIGITS = 4;

/** The student's total points, and a link to the rules. */
export const LeagueBottomContent = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [isExplained, setIsExplained] = useState(false);
  const total = useGameData().gameProfile?.totalPoints ?? 0;
  const handleChangeTooltipVisibility = () =>
    setIsExplained(`${total}`.length > MAX_FULL_DIGITS && !isExplained);
  return (
    <View style={styles.row}>
      <View style={styles.total}>
        <TooltipPassiveWrapper
          isFirst
          message={
            <BodyText size="small" centered style={styles.message}>
              {formatNumber(total)}
            </BodyText>
          }
          visible={isExplained}
          onPress={handleChangeTooltipVisibility}
        >
          <BodyText size="small" color={Colors.onBackgroundAlt} bold style={textOfSize(scale(18))}>
            {abbreviateNumber(total)}
          </BodyText>
        </TooltipPassiveWrapper>
        <View style={styles.unitBox}>
          <BodyText
            size="small"
            color={Colors.onBackgroundAlt}
            style={[styles.unit, textOfSize(scale(14))]}
          >
            {t('game.point.unitTotal')}
          </BodyText>
        </View>
      </View>
      <BodyText
        size="small"
        color={Colors.onBackgroundAltSecondary}
        accessibilityRole="link"
        onPress={() => navigation.navigate(RootRoute.GAME_RULES, { section: 'leagues' })}
        style={[styles.link, textOfSize(scale(15))]}
      >
        {t('game.league.rulesCta')}
      </BodyText>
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
  message: { fontWeight: '600' },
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
