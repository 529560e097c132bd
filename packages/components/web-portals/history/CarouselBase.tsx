import { useCallback, useRef, useState } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type ListRenderItem,
  type ListRenderItemInfo,
  type StyleProp,
  type ViewStyle,
  type ListViewToken,
} from 'react-native';
import { ml, mr } from '@talkvane/themes';
import { ArrowButton } from '../../base/ArrowButton';
import { snappingItem, snappingList } from './snapping';

const HALF_IN_VIEW = { itemVisiblePercentThreshold: 50 };

type CarouselBaseProps<Item> = {
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  /** The width of one item, including its spacing. */
  itemWidth: number;
  displayArrows?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A horizontal list that snaps to the left edge of a card. If not all cards fit, arrows scroll the list. */
export const CarouselBase = <Item,>({
  data,
  renderItem,
  itemWidth,
  displayArrows = true,
  style,
}: CarouselBaseProps<Item>) => {
  const list = useRef<FlatList<Item>>(null);
  const [firstVisible, setFirstVisible] = useState(0);
  const [listWidth, setListWidth] = useState(0);
  const updateFirstVisible = useCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) =>
      setFirstVisible(viewableItems[0]?.index ?? 0),
    [],
  );
  const renderListItem = useCallback(
    (item: ListRenderItemInfo<Item>) => (
      <View style={[snappingItem, { width: itemWidth }]}>{renderItem(item)}</View>
    ),
    [renderItem, itemWidth],
  );

  const hasArrows = displayArrows && data.length * itemWidth > listWidth;
  const visibleCount = Math.max(Math.floor(listWidth / itemWidth), 1);
  const scrollTo = (index: number) =>
    list.current?.scrollToIndex({ index: Math.min(index, data.length - 1), animated: true });

  return (
    <View style={[styles.row, style]}>
      {hasArrows && (
        <ArrowButton
          direction="left"
          disabled={firstVisible === 0}
          arrowStyle={mr(11)}
          onPress={() => scrollTo(firstVisible - 1)}
        />
      )}
      <FlatList
        ref={list}
        horizontal
        data={data}
        renderItem={renderListItem}
        keyExtractor={(_item, index) => `${index}`}
        getItemLayout={(_data, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        renderToHardwareTextureAndroid
        scrollEventThrottle={16}
        viewabilityConfig={HALF_IN_VIEW}
        onViewableItemsChanged={updateFirstVisible}
        onLayout={({ nativeEvent }) => setListWidth(nativeEvent.layout.width)}
        // Without this padding, the first visible card would be cut off at the end of the list.
        contentContainerStyle={{ paddingRight: Math.max(listWidth - visibleCount * itemWidth, 0) }}
        {...snappingList(itemWidth)}
      />
      {hasArrows && (
        <ArrowButton
          direction="right"
          disabled={firstVisible >= data.length - visibleCount}
          arrowStyle={ml(11)}
          onPress={() => scrollTo(firstVisible + 1)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
