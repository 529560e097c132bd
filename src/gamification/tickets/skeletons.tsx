import { Skeleton } from '@talkvane/components';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { Colors } from '../../ui';
import { Ticket } from './Ticket';

type BarProps = { width?: DimensionValue; height: number; radius?: number };

/** A grey bar in the game's own greys and pace. */
export const Bar = (props: BarProps) => (
  <Skeleton
    {...props}
    backgroundColor={Colors.loadingSkeleton}
    gradientColor={Colors.loadingSkeletonHighlight}
    sweepMs={1200}
  />
);

export const MemberSkeleton = () => (
  <View style={styles.member}>
    <Bar width={25} height={25} />
    <Bar width={32} height={32} radius={16} />
    <View style={styles.name}>
      <Bar height={25} />
    </View>
    <Bar width={40} height={25} />
  </View>
);

/** The tab's ticket before it is known which it will be. */
export const LeagueCardSkeleton = () => (
  <Ticket>
    <View aria-busy style={styles.body}>
      <View style={styles.leagues}>
        {Array.from({ length: 8 }, (_, index) => (
          <Bar key={index} width={index === 2 ? 40 : 35} height={index === 2 ? 95 : 80} />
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
