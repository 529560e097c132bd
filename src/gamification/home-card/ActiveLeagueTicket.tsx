import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { TabRoute } from '../../navigation/routes';
import { useLocaleTranslate, useProfileContext } from '../../session';
import { BodyText, Colors } from '../../ui';
import type { LeaderBoardMember } from '../game';
import { useLeaderBoard } from '../GamificationProvider';
import { GamificationPointsUnit } from '../GamificationPoints';
import {
  abbreviateNumber,
  LeagueCardBody,
  LeagueCardFooter,
  LeagueCardHeader,
  LeagueLabel,
} from '../league-card';
import { GamificationRoute } from '../routes';
import { ownIndexOf } from '../tickets/leader-board';
import { RemainingTime } from '../tickets/RemainingTime';

type RowProps = { member: LeaderBoardMember; position: number; total: number };

const OwnRow = ({ member, position, total }: RowProps) => {
  const { t } = useTranslation();
  const { firstName, lastName } = useProfileContext().profile;
  return (
    <View style={styles.row}>
      <View>
        <BodyText size="section" centered>
          {position}
        </BodyText>
        <BodyText size="caption" color={Colors.onBackgroundAlt}>
          {`${t('of')} ${total}`}
        </BodyText>
      </View>
      <Image
        source={{ uri: member.image && `data:image/jpeg;base64,${member.image}` }}
        style={styles.avatar}
        aria-hidden
      />
      <BodyText numberOfLines={1} style={styles.name}>
        {[firstName, lastName].filter(Boolean).join(' ')}
      </BodyText>
      <View style={styles.points}>
        <BodyText size="row" color={Colors.onBackgroundAlt}>
          {abbreviateNumber(member.totalPoints, 0)}
        </BodyText>
        <GamificationPointsUnit type="onBackgroundAlt" />
      </View>
    </View>
  );
};

/** The student's own rank on this week's leader board. */
export const ActiveLeagueTicket = () => {
  const { t, tUpperCase } = useLocaleTranslate();
  const navigation = useNavigation();
  const board = useLeaderBoard();
  if (!board?.members.length) return null;
  const { leagueName, members } = board;
  const own = ownIndexOf(members);
  const ownEntry = members[own];
  return (
    <View>
      <LeagueCardHeader style={styles.header}>
        <View style={styles.league}>
          <BodyText
            size="subtitle"
            color={Colors.onPrimary}
            numberOfLines={1}
            style={styles.leagueName}
          >
            {leagueName}
          </BodyText>
          <LeagueLabel />
        </View>
        <BodyText
          size="small"
          color={Colors.onPrimary}
          accessibilityRole="link"
          onPress={() =>
            navigation.navigate(TabRoute.GAMIFICATION_STACK, {
              screen: GamificationRoute.GAMIFICATION,
              pop: true,
            })
          }
          style={styles.seeAll}
        >
          {`${t('game.league.active.seeAll')} »`}
        </BodyText>
      </LeagueCardHeader>
      <LeagueCardBody>
        <RemainingTime style={styles.time} />
        {ownEntry && (
          <>
            <View style={styles.title}>
              <BodyText size="caption" color={Colors.onBackgroundAlt}>
                {tUpperCase('game.league.active.position')}
              </BodyText>
              <View style={styles.line} />
            </View>
            <OwnRow member={ownEntry} position={own + 1} total={members.length} />
          </>
        )}
      </LeagueCardBody>
      <LeagueCardFooter />
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
  league: { flexDirection: 'row', flexShrink: 1 },
  leagueName: { flexShrink: 1 },
  seeAll: { paddingVertical: 5 },
  time: { justifyContent: 'flex-end' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 5 },
  line: { flex: 1, height: 1, backgroundColor: Colors.borderAlternative },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: Colors.borderAlternative,
  },
  avatar: { width: 32, height: 32, borderRadius: 16, backgroundColor: Colors.gray },
  name: { flexShrink: 1, maxWidth: '41%' },
  points: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 5,
  },
});
