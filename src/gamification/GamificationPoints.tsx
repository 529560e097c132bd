import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, Colors, type ColorName } from '../ui';
import type { GamificationActivityType } from './game';
import {
  useActivityPoints,
  useArePointsPending,
  useIsGamificationEnabled,
} from './GamificationProvider';

/** The name of the points, such as "miles", in a small frame. */
export const GamificationPointsUnit = ({ type }: { type: ColorName }) => {
  const { t } = useTranslation();
  return (
    <View style={[styles.box, { borderColor: Colors[type] }]}>
      <BodyText size="label" color={Colors[type]} style={styles.unit}>
        {t('game.point.unit')}
      </BodyText>
    </View>
  );
};

type Props = {
  type: GamificationActivityType;
  description?: string;
  colorType?: ColorName;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The points that an activity is worth. Renders nothing for students without gamification. */
export const GamificationPoints = ({
  type,
  description,
  colorType = 'onBackgroundAlt',
  containerStyle,
}: Props) => {
  const points = useActivityPoints()(type);
  const isPending = useArePointsPending();
  if (!useIsGamificationEnabled() || (points === -1 && !isPending)) return null;
  return (
    // Reserves the space while the points load, so that nothing below moves.
    <View aria-hidden={isPending} style={[styles.row, containerStyle, isPending && styles.pending]}>
      <BodyText size="row" color={Colors[colorType]}>
        {isPending ? '\u00a0' : points}
      </BodyText>
      <GamificationPointsUnit type={colorType} />
      {!!description && (
        <BodyText size="small" color={Colors[colorType]}>
          {description}
        </BodyText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, marginBottom: 12 },
  pending: { opacity: 0 },
  box: { borderWidth: 1, borderRadius: 5, paddingHorizontal: 4 },
  unit: { fontWeight: Platform.OS === 'ios' ? '900' : '700' },
});
