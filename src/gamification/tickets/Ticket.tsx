import { useNavigation } from '@react-navigation/native';
import { hoverEffects } from '@talkvane/themes';
import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';
import type { NavigationWithin } from '../../navigation/routes';
import { BodyText, Colors } from '../../ui';
import { LeagueCardBody, LeagueCardFooter, LeagueCardHeader, LeagueLabel } from '../league-card';
import { GamificationRoute, type GamificationParams } from '../routes';
import { useWeeklyChallenge } from './useWeeklyChallenge';

export const flag: ImageSourcePropType = require('../../assets/images/traveler-ticket/bg-ticket-flag.png');

/** A ticket in the game's tab. If `league` is set, the header shows this name. */
export const Ticket = ({ league, children }: { league?: string; children: ReactNode }) => {
  // With enlarged texts, the league's name can wrap. The header then needs padding, so that the name doesn't
  // run behind the weekly badge.
  const isLarge = useWindowDimensions().fontScale > 1;
  return (
    <View>
      <LeagueCardHeader style={[styles.header, !!league && isLarge && styles.besideBadge]}>
        {!!league && (
          <>
            <BodyText
              size="banner"
              color={Colors.onPrimary}
              numberOfLines={isLarge ? undefined : 1}
              style={!isLarge && styles.league}
            >
              {league}
            </BodyText>
            <LeagueLabel />
          </>
        )}
      </LeagueCardHeader>
      <LeagueCardBody style={styles.body}>
        <Image source={flag} style={[styles.flag, !!league && styles.belowLeague]} aria-hidden />
        {children}
      </LeagueCardBody>
      <LeagueCardFooter blue />
    </View>
  );
};

/** This week's badge in the corner of a ticket. A press opens its description. */
export const ChallengeBadge = () => {
  const navigation = useNavigation<NavigationWithin<GamificationParams>>();
  const { badge, badgeUrl } = useWeeklyChallenge();
  if (!badge) return null;
  const { activityType: type, name, uuid } = badge;
  const onBadgeDetails = () =>
    navigation.navigate(GamificationRoute.BADGE_DETAIL, {
      type,
      badgeUrl,
      name,
      uuid,
      hasTopDescription: true,
    });
  return (
    <Pressable
      {...hoverEffects.medal}
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={onBadgeDetails}
      style={styles.challenge}
    >
      <Image source={{ uri: badgeUrl }} style={styles.badge} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  besideBadge: { flexWrap: 'wrap', paddingRight: 90 },
  league: { maxWidth: '63%' },
  body: { paddingBottom: 10 },
  // The image of a flag in the ticket's corner, behind the header.
  flag: { position: 'absolute', top: -18, right: 2, width: 120, height: 90 },
  belowLeague: { top: -26 },
  challenge: { position: 'absolute', top: -10, right: 0, zIndex: 2 },
  badge: { width: 90, height: 90 },
});
