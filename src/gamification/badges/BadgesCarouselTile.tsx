import { hoverEffects, motion, useAnimatedTo } from '@talkvane/themes';
import { memo, useState } from 'react';
import {
  Animated,
  Easing,
  Image,
  StyleSheet,
  TouchableHighlight,
  View,
  type ImageURISource,
} from 'react-native';
import { BodyText, Colors } from '../../ui';

export const noBadge: ImageURISource = require('../../assets/images/gamification/bg-badge-empty.png');

type Props = {
  title?: string;
  /** The accessible name for tiles without a visible title. */
  label?: string;
  imageUrl?: string;
  count?: number;
  hasSeparator?: boolean;
  onPress?: () => void;
  isFirst: boolean;
  isLast: boolean;
  width: number;
  disabled?: boolean;
  isCountVisible?: boolean;
};

export const BadgesCarouselTile = memo(function BadgesCarouselTile({
  title,
  label,
  imageUrl,
  count = 0,
  hasSeparator = false,
  onPress,
  isFirst,
  isLast,
  width,
  disabled = false,
  isCountVisible = false,
}: Props) {
  const shownCount = isCountVisible && count > 1 ? count : undefined;
  const [isPressed, setIsPressed] = useState(false);
  const scale = useAnimatedTo(isPressed ? 1.08 : 1, {
    duration: motion.press,
    easing: Easing.linear,
  });
  return (
    <TouchableHighlight
      {...(!disabled && hoverEffects.row)}
      accessibilityRole={disabled ? undefined : 'button'}
      accessibilityLabel={[title || label, shownCount].filter(Boolean).join(' ')}
      aria-hidden={disabled && !title}
      disabled={disabled}
      activeOpacity={1}
      underlayColor={Colors.primaryLight}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[
        styles.tile,
        { width },
        hasSeparator && styles.separated,
        isFirst && styles.first,
        isLast && styles.last,
      ]}
    >
      <Animated.View
        {...(disabled ? {} : hoverEffects.medal)}
        style={[styles.content, { transform: [{ scale }] }]}
      >
        <Image
          source={imageUrl ? { uri: imageUrl } : noBadge}
          defaultSource={noBadge}
          style={styles.badge}
          resizeMode="contain"
        />
        {shownCount && (
          <View style={styles.bubble}>
            <BodyText size="row" maxFontSizeMultiplier={1}>
              {shownCount}
            </BodyText>
          </View>
        )}
        {!!title && (
          <View style={[styles.title, disabled && styles.faint]}>
            <BodyText size="small" numberOfLines={2} centered>
              {title}
            </BodyText>
          </View>
        )}
      </Animated.View>
    </TouchableHighlight>
  );
});

const styles = StyleSheet.create({
  tile: { borderTopWidth: 1, borderBottomWidth: 3, borderColor: Colors.separatorOnBackground },
  separated: { borderRightWidth: 1 },
  first: { borderLeftWidth: 1, borderTopLeftRadius: 6, borderBottomLeftRadius: 6 },
  last: { borderRightWidth: 1, borderTopRightRadius: 6, borderBottomRightRadius: 6 },
  content: { alignItems: 'center', paddingVertical: 15, paddingHorizontal: 10 },
  badge: { width: 120, height: 120 },
  bubble: {
    // Moves the count's bubble up, so that it ends six points below the badge's lower edge.
    marginTop: -18,
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    // `Colors.darkGray`, 10 % lighter.
    borderColor: '#E6E6E6',
    backgroundColor: Colors.darkGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { minHeight: 40, marginTop: 10, justifyContent: 'center' },
  faint: { opacity: 0.4 },
});
