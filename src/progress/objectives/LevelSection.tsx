import { space, useDimension } from '@talkvane/themes';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { LeagueCardBody, LeagueCardFooter, LeagueCardHeader } from '../../gamification/league-card';
import { TicketBackdrop } from '../../gamification/TicketBackdrop';
import type { UserProgress } from '../../session';
import { Colors, Heading } from '../../ui';
import { LevelObjectivesList } from './LevelObjectivesList';
import { LevelProgressBar } from './LevelProgressBar';

export const stamp: ImageSourcePropType = require('../../assets/images/level-ticket/bg-ticket-stamp.png');

type Props = {
  levelProgressPercent?: number;
  academicLevel?: string;
  userProgress: UserProgress;
  hasLiveClassAccess: boolean;
};

const LevelTicket = ({
  levelProgressPercent,
  academicLevel,
  userProgress,
  hasLiveClassAccess,
}: Props) => (
  <View style={styles.ticket}>
    <LeagueCardHeader inverted>
      <Heading level="title" color={Colors.onPrimary} style={styles.level}>
        {academicLevel}
      </Heading>
    </LeagueCardHeader>
    <LeagueCardBody inverted style={styles.body}>
      <LevelProgressBar levelProgressPercent={levelProgressPercent} />
      <LevelObjectivesList progress={userProgress} hasLiveClassAccess={hasLiveClassAccess} />
    </LeagueCardBody>
    <LeagueCardFooter inverted blue />
    <Image source={stamp} aria-hidden style={styles.stamp} />
  </View>
);

/** The current level on a card that looks like a plane ticket, with the student's progress and objectives. */
export const LevelSection = (props: Props) => (
  <TicketBackdrop style={[styles.sky, useDimension().isDesktop && styles.air]}>
    <LevelTicket {...props} />
  </TicketBackdrop>
);

const styles = StyleSheet.create({
  // Makes the background image as high as the column with the totals next to it.
  sky: { flexGrow: 1 },
  air: { paddingVertical: space.s },
  ticket: { width: '100%', maxWidth: 550, alignSelf: 'center' },
  level: { paddingRight: 110 },
  body: { paddingBottom: 15 },
  stamp: {
    position: 'absolute',
    top: -10,
    right: 18,
    width: 105,
    height: 105,
    zIndex: 2,
    pointerEvents: 'none',
  },
});
