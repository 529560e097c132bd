import { StyleSheet, View } from 'react-native';
import { SkeletonBar } from '../../ui';
import { Ticket } from './Ticket';

export const MemberSkeleton = () => (
  <View style={styles.member}>
    <SkeletonBar width={25} height={25} />
    <SkeletonBar width={32} height={32} radius={16} />
    <View style={styles.name}>
      <SkeletonBar height={25} />
    </View>
    <SkeletonBar width={40} height={25} />
  </View>
);

/** Shown in the game's tab until the student's ticket is known. */
export const LeagueCardSkeleton = () => (
  <Ticket>
    <View aria-busy style={styles.body}>
      <View style={styles.leagues}>
        {Array.from({ length: 8 }, (_, index) => (
          <SkeletonBar key={index} width={index === 2 ? 40 : 35} height={index === 2 ? 95 : 80} />
        ))}
      </View>
      {Array.from({ length: 4 }, (_, index) => (
        <MemberSkeleton key={index} />
      ))}
    </View>
  </Ticket>
);

const styles = StyleSheet.create({
  body: { width: '100%', maxWidth: 550, alignSelf: 'center', marginVertical: 50 },
  leagues: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 25,
  },
  member: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8 },
  name: { flex: 1 },
});
