import { useTranslation } from 'react-i18next';
import { Image, Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BodyText, Colors, SkeletonBar } from '../../ui';
import { useGameData, useRefreshGame } from '../GamificationProvider';
import { LeagueCardBody, LeagueCardFooter, LeagueCardHeader } from '../league-card';
import { GameRulesButton } from '../rules/GameRulesButton';
import { getLeaderboardDataDisplay } from '../tickets/result-display';
import { MemberSkeleton } from '../tickets/skeletons';
import { usePromotedRankCount } from '../tickets/usePromotedRankCount';
import { useFirstLeague } from '../useFirstLeague';

const isIos = Platform.OS === 'ios';

/** The result of the last leader board, or an invitation to join the next one. */
export const InactiveLeagueTicket = ({ onActionPress }: { onActionPress: () => void }) => {
  const { t } = useTranslation();
  const top = usePromotedRankCount();
  const result = useGameData().gameProfile?.lastLeaderBoardResult;
  const { titleKey, descriptionKey, ctaKey } = getLeaderboardDataDisplay(result);
  return (
    <View>
      <LeagueCardHeader>
        <BodyText size="subtitle" color={Colors.onPrimary} centered>
          {t(titleKey)}
        </BodyText>
      </LeagueCardHeader>
      <LeagueCardBody style={styles.centered}>
        <BodyText color={Colors.onBackgroundAlt} centered>
          {t(descriptionKey, { top })}
        </BodyText>
        <Pressable
          accessibilityRole="button"
          onPress={onActionPress}
          style={styles.pill}
          hitSlop={6}
        >
          <BodyText size="row" color={Colors.onPrimary}>
            {t(ctaKey)}
          </BodyText>
        </Pressable>
      </LeagueCardBody>
      <LeagueCardFooter />
    </View>
  );
};

/** Invites students without points to play. */
export const InitialLeagueTicket = () => {
  const { t } = useTranslation();
  const league = useFirstLeague();
  const isWide = useWindowDimensions().width >= 480;
  if (!league) return null;
  return (
    <View>
      <LeagueCardHeader />
      <LeagueCardBody style={styles.row}>
        <Image source={league.badge} resizeMode="contain" style={styles.badge} aria-hidden />
        <View style={styles.texts}>
          <BodyText
            size={isWide ? 'lead' : 'aside'}
            style={[styles.description, isWide ? styles.wide : styles.narrow]}
          >
            {t('game.league.initial.description')}
          </BodyText>
          <BodyText size="small" color={Colors.onBackgroundAlt} style={styles.youAre}>
            {`${t('game.league.initial.youAre')}:`}
          </BodyText>
          <BodyText size="subtitle" color={Colors.primary}>
            {league.name}
          </BodyText>
        </View>
      </LeagueCardBody>
      <LeagueCardFooter />
      <GameRulesButton size={14} section="leagues" />
    </View>
  );
};

/** An error message with a button that refetches the game data. */
export const GameFailed = () => {
  const { t } = useTranslation();
  const updateGamificationData = useRefreshGame();
  return (
    <>
      <BodyText accessibilityRole="alert" color={Colors.onBackgroundAlt} centered>
        {t('game.league.error.message')}
      </BodyText>
      <BodyText
        size="row"
        accessibilityRole="button"
        color={Colors.primary}
        onPress={() => updateGamificationData(true)}
        style={styles.retry}
      >
        {t('game.league.error.tryagain')}
      </BodyText>
    </>
  );
};

export const ErrorLeagueTicket = () => (
  <View>
    <LeagueCardHeader />
    <LeagueCardBody style={styles.centered}>
      <GameFailed />
    </LeagueCardBody>
    <LeagueCardFooter />
  </View>
);

export const LeagueCardSkeleton = () => (
  <View aria-busy>
    <LeagueCardHeader />
    <LeagueCardBody>
      <View style={styles.bars}>
        <View style={styles.end}>
          <SkeletonBar width="45%" height={20} />
        </View>
        <MemberSkeleton />
        <SkeletonBar height={20} />
      </View>
    </LeagueCardBody>
    <LeagueCardFooter />
  </View>
);

const styles = StyleSheet.create({
  centered: { alignItems: 'center', paddingTop: 15 },
  pill: {
    minHeight: 32,
    marginTop: 10,
    paddingHorizontal: 20,
    paddingVertical: 4,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: Colors.secondary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  badge: { width: 32, height: 82 },
  texts: { flex: 1 },
  description: { marginTop: isIos ? 5 : 4, fontWeight: 'bold' },
  wide: { lineHeight: isIos ? 18 : undefined },
  narrow: { lineHeight: 17 },
  youAre: { marginTop: 5 },
  retry: { alignSelf: 'center', padding: 10, textDecorationLine: 'underline' },
  bars: { width: '100%', maxWidth: 550, alignSelf: 'center', marginTop: 10, gap: 10 },
  end: { alignItems: 'flex-end' },
});
