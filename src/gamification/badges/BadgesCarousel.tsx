import { useNavigation } from '@react-navigation/native';
import { isWebPlatform } from '@talkvane/components';
import { motion, useAnimatedTo } from '@talkvane/themes';
import { useMemo, useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Animated,
  Easing,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useConfigContext } from '../../config';
import { CardList } from '../../ui/carousel/CardList';
import type { NavigationWithin } from '../../navigation/routes';
import { Colors, Heading } from '../../ui';
import { getGameImageUrl } from '../game';
import { GamificationRoute, type GamificationParams } from '../routes';
import type { PersonBadge } from '../game-fetches';
import { BadgesCarouselTile } from './BadgesCarouselTile';
import { carouselItems, TILE_WIDTH } from './carousel-items';

/** The space before the first badge. While badges are loading, it is wider and shows a spinner. */
const CarouselHeader = ({ loading }: { loading: boolean }) => {
  const width = useAnimatedTo(loading ? 75 : 15, {
    from: 15,
    duration: motion.press,
    easing: Easing.linear,
    isNative: false,
  });
  return (
    <Animated.View style={[styles.header, { width }]}>
      {loading && <ActivityIndicator color={Colors.primary} />}
    </Animated.View>
  );
};

type Props = {
  title?: string;
  data: PersonBadge[];
  tileDescriptionVisible?: boolean;
  isTileCountVisible?: boolean;
  emptyView?: (title?: string) => ReactNode;
  loadingEmptyView?: () => ReactNode;
  loading?: boolean;
  hasTileSeparator?: boolean;
  /** Returns the text below an empty tile. `position` is the tile's index in the row. */
  placeholderItemDescription?: (position: number) => string;
};

export const BadgesCarousel = ({
  title,
  data,
  tileDescriptionVisible = false,
  isTileCountVisible = false,
  emptyView,
  loadingEmptyView,
  loading = false,
  hasTileSeparator = false,
  placeholderItemDescription,
}: Props) => {
  const navigation = useNavigation<NavigationWithin<GamificationParams>>();
  const { s3RootBucket } = useConfigContext().config;
  // Uses the window's width until the row is measured. That can add too many placeholders, but the extra ones
  // are out of view.
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(windowWidth);
  const items = useMemo(
    () => carouselItems(data, width, placeholderItemDescription),
    [data, width, placeholderItemDescription],
  );

  const emptyNow = loading ? loadingEmptyView?.() : emptyView?.(title);
  const open = ({ activityBadge }: PersonBadge, badgeUrl?: string) => {
    if (!activityBadge) return;
    const { activityType: type, name, uuid } = activityBadge;
    const params = { type, badgeUrl, name, uuid, hasTopDescription: false };
    navigation.navigate(GamificationRoute.BADGE_DETAIL, params);
  };

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {!data.length && emptyNow ? (
        emptyNow
      ) : (
        <>
          {!!title && (
            <Heading level="row" color={Colors.primary} style={styles.title}>
              {title}
            </Heading>
          )}
          <CardList
            data={items}
            cardWidth={TILE_WIDTH}
            cardCount={data.length}
            snapToInterval={TILE_WIDTH}
            decelerationRate="normal"
            ListHeaderComponent={<CarouselHeader loading={loading} />}
            ListFooterComponent={<View style={styles.footer} />}
            initialNumToRender={3}
            maxToRenderPerBatch={3}
            removeClippedSubviews={!isWebPlatform}
            renderItem={({ item, index }) => {
              const tileProps = {
                width: TILE_WIDTH,
                isFirst: index === 0,
                isLast: index === items.length - 1,
                hasSeparator: hasTileSeparator,
              };
              if ('isPlaceholder' in item) {
                const text = tileDescriptionVisible ? item.title : undefined;
                return <BadgesCarouselTile {...tileProps} disabled title={text} />;
              }
              const { uuid, name } = item.activityBadge ?? {};
              const imageUrl = uuid && getGameImageUrl(s3RootBucket, 'badges/lowres', uuid);
              return (
                <BadgesCarouselTile
                  {...tileProps}
                  title={tileDescriptionVisible ? name : undefined}
                  label={name}
                  imageUrl={imageUrl}
                  count={item.count}
                  isCountVisible={isTileCountVisible}
                  onPress={() => open(item, imageUrl)}
                />
              );
            }}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { margin: 15, marginBottom: 10 },
  header: { justifyContent: 'center' },
  footer: { width: 15 },
});
