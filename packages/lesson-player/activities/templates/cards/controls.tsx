import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useTranslation } from 'react-i18next';
import { useColors } from '../../../provider';

type ArrowProps = {
  disabled: boolean;
  onPress: () => void;
  /** The arrow's offset from the top, if there is no space for it beside the cards. */
  below?: number;
};

const Arrow = ({
  side,
  below,
  ...props
}: ArrowProps & { side: 'left' | 'right'; accessibilityLabel: string }) => (
  <IconButton
    {...props}
    icon={`chevron-${side}`}
    size={below ? 28 : 48}
    iconColor={useColors().gray}
    style={[styles.arrow, below ? { top: below, [side]: 24 } : { top: '30%', [side]: 70 }]}
  />
);

export const CarouselLeftArrowButton = (props: ArrowProps) => (
  <Arrow {...props} side="left" accessibilityLabel={useTranslation().t('lp.cards.previous')} />
);

export const CarouselRightArrowButton = (props: ArrowProps) => (
  <Arrow {...props} side="right" accessibilityLabel={useTranslation().t('lp.cards.next')} />
);

/** A dot for each card. */
export const CarouselIndicator = memo(function CarouselIndicator({
  itemCount,
  currentIndex,
}: {
  itemCount: number;
  currentIndex: number;
}) {
  const colors = useColors();
  return (
    <View aria-hidden style={styles.dots}>
      {Array.from({ length: itemCount }, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            { backgroundColor: index === currentIndex ? colors.primary : colors.borderColor },
          ]}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  arrow: { position: 'absolute', margin: 0, zIndex: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginVertical: 20 },
  dot: { width: 8, height: 8, borderRadius: 3, marginRight: 8 },
});
