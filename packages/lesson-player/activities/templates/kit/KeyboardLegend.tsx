import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, Dimensions, Easing, StyleSheet, View } from 'react-native';
import { hasKeyboard, useAnimatedTo } from '@talkvane/themes';
import { Icon, ThemedText2 } from '../../../pieces';
import { useColors } from '../../../provider';
import type { TemplateType } from '../../types';
import { useStoredCounter } from './useStoredCounter';

/** The minimum height of a window with a legend. In lower windows, it would cover the question. */
const MIN_HEIGHT = 600;
const TIMES_SHOWN = 4;
const SHOW_AFTER_MS = 1000;
const HIDE_AFTER_MS = 5000;
const GLIDE_MS = 1000;

const rising = Easing.in(Easing.elastic(1.1));
const sinking = Easing.out(Easing.elastic(1.1));

type KeyboardLegendProps = {
  /** The type of activity. The app counts for each type how often its legend was shown. */
  templateType: TemplateType;
  text: string;
  indicatorList?: string[];
  iconIndicators?: string[];
  /** Hides the legend for good, for example once the student has answered. */
  forceHide?: boolean;
};

/** The legend's animated position, from 0 (hidden) to 1 (visible). Once it was hidden, it doesn't return. */
const useLegendPosition = (templateType: TemplateType, forceHide: boolean) => {
  const { getCounter } = useStoredCounter();
  const [isDue, setDue] = useState(false);
  const [isOver, setOver] = useState(false);
  if (forceHide && !isOver) setOver(true);

  useEffect(() => {
    getCounter(templateType).then(
      (count) => setDue(count <= TIMES_SHOWN),
      () => {},
    );
  }, [templateType, getCounter]);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => setOver(true), HIDE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue]);
  return useAnimatedTo(isDue && !isOver ? 1 : 0, {
    delay: isOver ? 0 : SHOW_AFTER_MS,
    duration: isDue ? GLIDE_MS : 0,
    easing: isOver ? sinking : rising,
    isNative: false,
  });
};

const WebLegend = ({
  templateType,
  text,
  indicatorList = [],
  iconIndicators = [],
  forceHide = false,
}: KeyboardLegendProps) => {
  const colors = useColors();
  const position = useLegendPosition(templateType, forceHide);
  const bottom = position.interpolate({
    inputRange: [0, 1],
    outputRange: [-100, 0],
    extrapolate: 'clamp',
  });
  /** Also hides the legend by its opacity, because a tall one isn't completely outside the window. */
  const opacity = position.interpolate({
    inputRange: [0, 0.01],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View aria-hidden style={styles.strip}>
      <Animated.View
        style={[
          styles.legend,
          { backgroundColor: colors.background, borderColor: colors.borderColor },
          { bottom, opacity },
        ]}
      >
        <ThemedText2 fontSize={14} fontWeightStyle="bold" style={styles.caption}>
          {text}
        </ThemedText2>
        <View style={styles.keys}>
          {indicatorList.map((name, index) => (
            <KeyboardIndicator key={index}>
              <ThemedText2 fontWeightStyle="bold">{name}</ThemedText2>
            </KeyboardIndicator>
          ))}
          {iconIndicators.map((name) => (
            <KeyboardIndicator key={name}>
              <Icon name={name} type="solid" size={16} color={colors.gray} />
            </KeyboardIndicator>
          ))}
        </View>
      </Animated.View>
    </View>
  );
};

/** Shows which keys work. Appears only the first four times that a student opens a type of activity. */
export const KeyboardLegend = (props: KeyboardLegendProps) =>
  hasKeyboard && Dimensions.get('window').height >= MIN_HEIGHT ? <WebLegend {...props} /> : null;

/** A label that looks like a key. */
export const KeyboardIndicator = ({ children }: PropsWithChildren) => {
  const { borderColor } = useColors();
  return <View style={[styles.key, { borderColor }]}>{children}</View>;
};

/** Padding at the end of a page, so that the legend covers none of its content. */
export const KeyboardLegendPadding = () => (hasKeyboard ? <View style={styles.padding} /> : null);

const styles = StyleSheet.create({
  padding: { height: 85 },
  /** Clips the hidden legend, so that browsers can't scroll down to it. */
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 160,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginVertical: 30,
    marginHorizontal: 15,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 6,
  },
  caption: { flexShrink: 1 },
  keys: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, rowGap: 4 },
  key: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    marginRight: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderBottomWidth: 3,
    borderRadius: 4,
  },
});
