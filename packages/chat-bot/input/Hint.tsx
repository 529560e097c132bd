import { useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, IconButton } from '@talkvane/components';
import {
  animateTo,
  useAnimatedLoop,
  hoverEffects,
  primaryFontFamily,
  shadow,
  useStyledTheme,
} from '@talkvane/themes';
import { useNewestMessage } from '../conversation/useChatBotConversation';
import { between, usePresenceAnimation } from '../frame/presence';
import { useQueryErrorToast } from '../frame/useQueryErrorToast';
import { useChatInputContext } from './ChatInputProvider';
import { Popup } from './Popup';
import { setHintEnabled, setPopupVisibility } from './reducer';
import { useChatBotHint } from './useChatBotHint';

const ICON_SIZE = 20;
const GAP = 24;
/** The length of the light bulb's entry animation. */
const ENTRY_MS = 700;

type ButtonProps = { isLoading: boolean; isPopupVisible: boolean; onPress: () => void };

export const HintButton = ({ isLoading, isPopupVisible, onPress }: ButtonProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const opacity = useAnimatedLoop(
    (value) =>
      Animated.sequence([
        animateTo(value, 0.25, { duration: 650 }),
        animateTo(value, 1, { duration: 650 }),
      ]),
    { isOn: isLoading, start: 1 },
  );
  return (
    <Animated.View style={{ opacity }}>
      <IconButton
        name="lightbulb"
        size={ICON_SIZE}
        color={isPopupVisible ? color.primary : color.dark2}
        hitSlop={10}
        accessibilityLabel={t('vtapp.chatbot.hint.title')}
        aria-expanded={isPopupVisible}
        aria-busy={isLoading}
        onPress={onPress}
      />
    </Animated.View>
  );
};

type PopupProps = {
  popupMaxWidth?: number;
  /** How far the popup moves up when the text field has more than one line. */
  popupRise?: number;
  /** Called with the height of the visible hints, or 0. */
  onHeight: (height: number) => void;
  isReady: boolean;
  /** Called when the student presses `children`, the element that the popup points to. */
  onPress?: () => void;
  onHintPress: (hint: string) => void;
  children?: React.ReactNode;
};

export const HintPopup = ({
  popupMaxWidth = 200,
  popupRise = 0,
  onHeight,
  isReady,
  onPress,
  onHintPress,
  children,
}: PopupProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isPopupVisible, hintEnabled } = useChatInputContext();
  const { isInitialConversation } = useNewestMessage();
  const { data: hints } = useChatBotHint(hintEnabled);
  const isVisible = isReady && isPopupVisible && !!hints;
  const [height, setHeight] = useState(0);
  useEffect(() => onHeight(isVisible ? height : 0), [isVisible, height, onHeight]);
  const content = (
    <ScrollView
      style={styles.scroll}
      keyboardShouldPersistTaps="always"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <BodyText
        size="caption"
        color={color.dark3}
        style={[styles.title, { borderColor: color.border }]}
      >
        {t(isInitialConversation ? 'vtapp.chatbot.hint.initialTitle' : 'vtapp.chatbot.hint.title')}
      </BodyText>
      {hints?.map((hint, index) => (
        <Pressable
          key={index}
          {...hoverEffects.row}
          accessibilityRole="button"
          onPress={() => onHintPress(hint)}
          style={({ pressed }) => [styles.hint, pressed && { backgroundColor: color.lightPrimary }]}
        >
          <View style={[styles.dot, { backgroundColor: color.primary }]} />
          <BodyText size="small" style={[styles.text, primaryFontFamily.italic]}>
            {hint}
          </BodyText>
        </Pressable>
      ))}
    </ScrollView>
  );
  return (
    <Popup
      isVisible={isVisible}
      popupPosition="top-left"
      popupSpacing={GAP + popupRise}
      arrowColor={color.white}
      popupStyle={[styles.box, { width: Math.min(popupMaxWidth, 300), borderColor: color.white }]}
      popupContent={content}
      onContentPress={onPress}
    >
      {children}
    </Popup>
  );
};

type Props = Pick<PopupProps, 'popupMaxWidth' | 'popupRise' | 'onHeight' | 'onHintPress'> & {
  style?: StyleProp<ViewStyle>;
};

/** The light bulb in the text field, and the popup with the hints. */
export const Hint = ({ style, ...hints }: Props) => {
  const { dispatch, hintEnabled, isPopupVisible } = useChatInputContext();
  const { data, error, isFetching } = useChatBotHint(hintEnabled);
  // Unlike the query's own `isLoading`, this is also true while the query refetches after an error.
  const isLoading = isFetching && !data;
  useQueryErrorToast(
    !data && error,
    () => {
      setHintEnabled(dispatch, false);
      setPopupVisibility(dispatch, false);
    },
    hintEnabled,
  );
  const progress = usePresenceAnimation({ damping: 10, stiffness: 100 });
  const [hasEntered, setHasEntered] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setHasEntered, ENTRY_MS, true);
    return () => clearTimeout(timer);
  }, []);
  const press = () => {
    if (isLoading) return;
    if (!data) {
      // Always opens the popup. Toggling could close it, because `isPopupVisible` can be true before there
      // are hints.
      setHintEnabled(dispatch, true);
      return setPopupVisibility(dispatch, true);
    }
    setHintEnabled(dispatch, !hintEnabled);
    setPopupVisibility(dispatch, !isPopupVisible);
  };
  return (
    <Animated.View
      style={[
        style,
        {
          transform: [
            { translateY: between(progress, 10, 0) },
            {
              rotate: progress.interpolate({ inputRange: [0, 1], outputRange: ['-30deg', '0deg'] }),
            },
            { scale: progress },
          ],
        },
      ]}
    >
      <HintPopup
        {...hints}
        // Waits until the light bulb has stopped moving. Hints that move along would catch taps on the text
        // field.
        isReady={hasEntered}
        onPress={() => setPopupVisibility(dispatch, !isPopupVisible)}
      />
      <HintButton isLoading={isLoading} isPopupVisible={isPopupVisible} onPress={press} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden', ...shadow.raised },
  scroll: { maxHeight: 260 },
  title: {
    textTransform: 'uppercase',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderBottomWidth: 1,
  },
  hint: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 8 },
  text: { flex: 1 },
});
