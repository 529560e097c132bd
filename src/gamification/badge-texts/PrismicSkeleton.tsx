import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SkeletonBar } from '../../ui';
import { GamificationActivityType } from '../game';

/** The layout of the placeholder, which depends on the kind of badge. */
export const getSkeletonType = (activityType = '') => {
  if (activityType === GamificationActivityType.COMPLETE_WEEKLY_CHALLENGE) {
    return { header: true, list: 2, text: false };
  }
  const header = activityType !== GamificationActivityType.COMPLETE_SPECIAL_DATE;
  return { header, list: 0, text: true };
};

type Props = { visible: boolean; type?: string; style?: StyleProp<ViewStyle> };

export const PrismicSkeleton = ({ visible, type, style }: Props) => {
  if (!visible) return null;
  const { header, list, text } = getSkeletonType(type);
  const bar = (width: `${number}%`, height = 16) => <SkeletonBar width={width} height={height} />;
  return (
    <View style={[styles.bars, style]}>
      {bar('60%', header ? 28 : 0)}
      {Array.from({ length: list }, (_, index) => (
        <View key={index} style={[styles.group, styles.item]}>
          {bar('70%')}
          {bar('80%')}
          {bar('20%')}
        </View>
      ))}
      <View style={[styles.group, styles.text]}>
        {bar('90%', text ? 16 : 0)}
        {bar('40%', text ? 16 : 0)}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bars: { paddingLeft: '5%' },
  group: { gap: 2 },
  item: { marginTop: 10, paddingLeft: '5%' },
  text: { marginTop: 15 },
});
