import { CircleIconButton } from '@talkvane/components';
import { corner, shadow, useDimension } from '@talkvane/themes';
import { memo, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type Animated,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useRoomBeside } from '../width';

type Props<Item> = Pick<
  FlatListProps<Item>,
  | 'data'
  | 'renderItem'
  | 'decelerationRate'
  | 'snapToInterval'
  | 'snapToOffsets'
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'onEndReached'
  | 'removeClippedSubviews'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
> & {
  cardWidth: number;
  /** How many cards are worth moving to, where further ones only fill the row. */
  cardCount?: number;
  /** Follows how far the row is scrolled, for what moves along. */
  scrollX?: Animated.Value;
  /** On the home, whose wide windows have room for more cards beside its sections. */
  reachesEdges?: boolean;
  /** How far the first card begins from the row's edge. */
  edge?: number;
  ref?: Ref<CardListHandle>;
};

export type CardListHandle = { scrollTo: (offset: number, animated: boolean) => void };

/** With the gap beside each card, the first one stands under the section's title. */
export const LIST_EDGE = 5;

const keyOf = (item: { id: number | string }) => `${item.id}`;

type CardProps<Item> = ListRenderItemInfo<Item> & { draw: ListRenderItem<Item> };

/** A row that grows draws all of its cards anew, unless they say that nothing has changed. */
const Card = memo(function Card<Item>({ draw, ...info }: CardProps<Item>) {
  return draw(info);
}) as <Item>(props: CardProps<Item>) => ReactNode;

/** A row of cards. In wide windows arrows move it, since a mouse has no way to push it. */
export const CardList = <Item extends { id: number | string }>({
  cardWidth,
  cardCount,
  scrollX,
  reachesEdges = false,
  edge: ownEdge = LIST_EDGE,
  renderItem,
  ref,
  ...list
}: Props<Item>) => {
  const { isMobile } = useDimension();
  const room = useRoomBeside();
  const beside = reachesEdges ? room : 0;
  const row = useRef<FlatList<Item>>(null);
  const offset = useRef(0);
  const [width, setWidth] = useState(0);
  const [ends, setEnds] = useState({ isAtStart: true, isAtEnd: false });

  const scrollTo = (to: number, animated: boolean) =>
    row.current?.scrollToOffset({ offset: to, animated });
  useImperativeHandle(ref, () => ({ scrollTo }));

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    offset.current = contentOffset.x;
    scrollX?.setValue(contentOffset.x);
    // Only the arrows are drawn by where the row is.
    if (isMobile) return;
    const isAtStart = contentOffset.x < 5;
    const isAtEnd = contentOffset.x + layoutMeasurement.width > contentSize.width - 5;
    if (isAtStart !== ends.isAtStart || isAtEnd !== ends.isAtEnd) setEnds({ isAtStart, isAtEnd });
  };
  const turn = (direction: 1 | -1) => {
    const step = Math.max(1, Math.floor(width / cardWidth) - 1) * cardWidth;
    const next = Math.round((offset.current + direction * step) / cardWidth) * cardWidth;
    scrollTo(Math.max(0, next), true);
  };
  const arrow = (side: 'left' | 'right', direction: 1 | -1) => (
    <View style={[styles.arrow, { [side]: 6 }]}>
      <CircleIconButton
        name={`chevron-${side}`}
        size={44}
        iconSize={16}
        backgroundColor="white"
        onPress={() => turn(direction)}
        style={styles.disc}
      />
    </View>
  );

  // Resting places of their own count from the list's very start; a header is an edge itself.
  const edge = beside + (list.snapToOffsets || list.ListHeaderComponent ? 0 : ownEdge);
  const count = cardCount ?? list.data?.length ?? 0;
  const hasArrows = !isMobile && width > 0 && count * cardWidth > width;
  return (
    <View onLayout={isMobile ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <FlatList
        {...list}
        renderItem={renderItem && ((info) => <Card {...info} draw={renderItem} />)}
        ref={row}
        horizontal
        keyExtractor={keyOf}
        getItemLayout={(_, index) => ({
          length: cardWidth,
          offset: edge + cardWidth * index,
          index,
        })}
        // A card that rises under the mouse stays whole.
        style={{ marginTop: -4, marginHorizontal: -beside }}
        contentContainerStyle={{ paddingTop: 4, paddingHorizontal: edge }}
        // With fewer cards ahead, a row whose next page failed doesn't come to ask for it again.
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        scrollEventThrottle={scrollX ? 8 : 50}
      />
      {hasArrows && !ends.isAtStart && arrow('left', -1)}
      {hasArrows && !ends.isAtEnd && arrow('right', 1)}
    </View>
  );
};

const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: 0, bottom: 10, justifyContent: 'center' },
  disc: { ...shadow.raised, borderRadius: corner.pill },
});
