import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, Dimensions, Easing, StyleSheet, View } from 'react-native';
import { hasKeyboard, useMoving } from '@talkvane/themes';
import { Icon, ThemedText2 } from '../../../pieces';
import { useColors } from '../../../provider';
import type { TemplateType } from '../../types';
import { useStoredCounter } from './useStoredCounter';

/** In a lower window the legend would lie on the question. */
const LEAST_HEIGHT = 600;
const TIMES_SHOWN = 4;
const SHOW_AFTER_MS = 1000;
const HIDE_AFTER_MS = 5000;
const GLIDE_MS = 1000;

const rising = Easing.in(Easing.elastic(1.1));
const sinking = Easing.out(Easing.elastic(1.1));

type KeyboardLegendProps = {
  /** Each type is counted on its own. */
  templateType: TemplateType;
  text: string;
  indicatorList?: string[];
  iconIndicators?: string[];
  /** Takes the legend away once the student has found the way. */
  forceHide?: boolean;
};

/** How far the legend has come into sight, from 0 to 1. Once it has gone it never comes back. */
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
  return useMoving(isDue && !isOver ? 1 : 0, {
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
  /** A legend that is too high to be parked below the edge isn't seen there either. */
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

/** Tells those who have a keyboard which keys work, the first times they meet an activity. */
export const KeyboardLegend = (props: KeyboardLegendProps) =>
  hasKeyboard && Dimensions.get('window').height >= LEAST_HEIGHT ? <WebLegend {...props} /> : null;

/** A key as it looks on a keyboard. */
export const KeyboardIndicator = ({ children }: PropsWithChildren) => {
  const { borderColor } = useColors();
  return <View style={[styles.key, { borderColor }]}>{children}</View>;
};

/** Room at the end of a page, so that the legend covers none of it. */
export const KeyboardLegendPadding = () => (hasKeyboard ? <View style={styles.padding} /> : null);

const styles = StyleSheet.create({
  padding: { height: 85 },
  /** Holds what is parked below the edge, or browsers would scroll the page to it. */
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
