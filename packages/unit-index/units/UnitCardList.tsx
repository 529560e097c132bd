import type { UserLevel } from '@talkvane/services';
import { space, useDimension, useStyledTheme } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import { StyleSheet, View } from 'react-native';
import { useUnitIndexContext } from '../UnitIndexProvider';
import { UnitCard } from './UnitCard';
import { UnitCardHeader } from './UnitCardHeader';

/** A border that fades into the background from top to bottom. */
const Frame = () => {
  const { border, white } = useStyledTheme().color;
  return (
    <LinearGradient aria-hidden colors={[border, white]} style={styles.frame}>
      <View style={[styles.frameBackground, { backgroundColor: white }]} />
    </LinearGradient>
  );
};

/** The units of an open level. Pressing one shows its lessons. */
export const UnitCardList = ({ level }: { level: UserLevel }) => {
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  const { selectedUnit, setSelectedUnit } = useUnitIndexContext();
  const { hasProgress, numUnitTaken, numUnitRequired, units } = level;
  return (
    <View style={[styles.column, !isMobile && styles.beside]}>
      <Frame />
      <UnitCardHeader
        hasProgress={hasProgress}
        unitsTaken={numUnitTaken}
        unitRequired={numUnitRequired}
      />
      {units.map((unit, index) => {
        const isHighlighted = unit.state === 'current' || units[index + 1]?.state === 'current';
        return (
          <View
            key={unit.id}
            style={!isHighlighted && { borderBottomWidth: 1, borderColor: color.light1 }}
          >
            <UnitCard
              unit={unit}
              isOpen={selectedUnit?.id === unit.id}
              onPress={() => setSelectedUnit(unit)}
            />
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: 15, paddingBottom: 15 },
  beside: { flex: 2, paddingBottom: space.xl },
  frame: {
    position: 'absolute',
    top: 45,
    left: 15,
    right: 15,
    height: 116,
    padding: 1,
    borderRadius: 20,
  },
  frameBackground: { flex: 1, borderRadius: 19 },
});
