import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { space } from '@talkvane/themes';
import { GamificationPoints } from '../../gamification/GamificationPoints';
import { GamificationActivityType } from '../../gamification/game';
import { CardList } from '../../ui/carousel/CardList';
import { LiveClassUnavailable } from '../cards/LiveClassUnavailable';
import { useClassActions } from '../cards/useClassActions';
import { LiveClassesStatus, type LiveClass } from '../data/live-class';
import { liveClassCountdownAtom } from '../state/cells';
import { useLiveClassContext } from '../state/LiveClassProvider';
import { useOpenClassSlides } from '../useOpenClassSlides';
import { LiveClassCountdown } from './Countdown';
import { LiveClassCard } from './LiveClassCard';

/** A card of 250 with ten on each side. */
const CARD_PLACE = 270;
const placeholders = [1, 2, 3, 4].map((id) => ({ id }));
const drawPlaceholder = () => <LiveClassCard status={LiveClassesStatus.LOADING} />;

/** A countdown that draws itself each second, and nothing around it. */
const RunningCountdown = ({ status }: { status: LiveClassesStatus }) => (
  <LiveClassCountdown totalSeconds={useAtomValue(liveClassCountdownAtom)} status={status} />
);

export const LiveClassCarousel = ({ decelerationRate = 'normal' as 'normal' | 'fast' }) => {
  const { liveClasses, status } = useLiveClassContext().state;
  const { openClassSlides } = useOpenClassSlides();
  const { cardProps } = useClassActions();

  if (!liveClasses) {
    return <CardList data={placeholders} renderItem={drawPlaceholder} cardWidth={CARD_PLACE} />;
  }
  if (!liveClasses.length) return <LiveClassUnavailable />;

  const drawClass = ({ item }: { item: LiveClass }) => (
    <LiveClassCard
      title={item.title}
      description={item.description}
      image={item.img}
      type={item.subType}
      status={status}
      {...cardProps(item)}
      openClassSlides={
        item.documentLink ? () => openClassSlides(item.documentLink, item.title) : undefined
      }
    />
  );
  return (
    <View>
      <View style={styles.header}>
        <RunningCountdown status={status} />
        <GamificationPoints type={GamificationActivityType.COMPLETE_GROUP_CLASS} />
      </View>
      <CardList
        reachesEdges
        data={liveClasses}
        renderItem={drawClass}
        cardWidth={CARD_PLACE}
        snapToInterval={CARD_PLACE}
        decelerationRate={decelerationRate}
        initialNumToRender={1}
        maxToRenderPerBatch={3}
        removeClippedSubviews={false}
      />
    </View>
  );
};

const styles = StyleSheet.create({ header: { marginHorizontal: 16, marginBottom: space.xs } });
