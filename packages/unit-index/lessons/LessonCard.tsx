import { HoverableButton, Icon, isWebPlatform, Skeleton, VTText } from '@talkvane/components';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { Lock, useUnlockHint } from '../Lock';
import { OneLine } from '../OneLine';
import { isBlocked, lessonVariants } from './lesson-variants';
import type { LessonCardState } from './lesson-state';
import { LessonCardAction, LessonCardPart } from './LessonCardAction';

type IconCardProps = { state?: LessonCardState; isLevelLocked?: boolean };

const LessonCardIcon = ({ state, isLevelLocked = false }: IconCardProps) => {
  const { color } = useStyledTheme();
  const { icon, iconColor } = state ? lessonVariants[state] : {};
  const iconProps = { size: 12, color: iconColor && color[iconColor] };
  return (
    <View style={styles.icon}>
      {icon === 'lock' ? (
        <Lock isLevelLocked={isLevelLocked} {...iconProps} />
      ) : (
        !!icon && <Icon name={icon} {...iconProps} />
      )}
    </View>
  );
};

const LessonCardTitle = ({ state, title }: { state: LessonCardState; title: string }) => {
  const { color } = useStyledTheme();
  return (
    <OneLine color={color[lessonVariants[state].title]} style={styles.title}>
      {title}
    </OneLine>
  );
};

const LessonCardLoading = () => {
  const { isMobile } = useDimension();
  return (
    <View style={styles.loading}>
      <View style={styles.ends}>
        <Skeleton height={16} width="60%" />
        <Skeleton height={16} width="20%" />
      </View>
      {isMobile && <Skeleton height={16} width="20%" style={{ marginTop: 12 }} />}
    </View>
  );
};

const LessonCardBlockedHover = ({ isLevelLocked }: { isLevelLocked: boolean }) => {
  const { dark1, dark3 } = useStyledTheme().color;
  return (
    <View style={styles.locked}>
      <Icon name="glasses" size={12} color={dark1} />
      <VTText fontSize={12} fontType="light" color={dark3} style={styles.title}>
        {useUnlockHint(isLevelLocked)}
      </VTText>
    </View>
  );
};

type LessonCardProps = {
  state: LessonCardState;
  title: string;
  part?: string;
  /** Whether the whole level is locked, not only this lesson. */
  isLevelLocked?: boolean;
  isActive?: boolean;
  onButtonPress?: () => void;
  onCardPress?: () => void;
  onCardHoverIn?: () => void;
  onCardHoverOut?: () => void;
};

export const LessonCard = ({
  state,
  title,
  part,
  isLevelLocked = false,
  isActive = false,
  onButtonPress,
  onCardPress,
  onCardHoverIn,
  onCardHoverOut,
}: LessonCardProps) => {
  const { light1 } = useStyledTheme().color;
  const { isMobile } = useDimension();
  const isStacked = !isWebPlatform || isMobile;
  const hasButtonAlways = ['current', 'current_continue', 'blocked_progress'].includes(state);
  const showsButton = isActive || isStacked || hasButtonAlways;
  // Whether pressing the card shows more: how to unlock the lesson, or the button that opens it.
  const isButton = isBlocked(state) || !showsButton;
  const box = [styles.box, isStacked && [styles.stacked, { borderColor: light1 }]];
  if (state === 'loading') {
    return (
      <View style={box}>
        <LessonCardLoading />
      </View>
    );
  }
  return (
    <HoverableButton
      // Cards that contain a button aren't buttons themselves, because buttons can't be nested.
      accessible={isButton}
      focusable={isButton}
      accessibilityRole={isButton ? 'button' : 'none'}
      onPress={onCardPress}
      onHoverIn={onCardHoverIn}
      onHoverOut={onCardHoverOut}
      style={box}
    >
      {() =>
        isBlocked(state) && isActive ? (
          <LessonCardBlockedHover isLevelLocked={isLevelLocked} />
        ) : (
          <>
            <View style={styles.texts}>
              <View style={styles.line}>
                <LessonCardIcon state={state} isLevelLocked={isLevelLocked} />
                <LessonCardTitle state={state} title={title} />
              </View>
              {isStacked && (
                <View style={[styles.line, styles.second]}>
                  <LessonCardIcon />
                  <LessonCardPart state={state} part={part} />
                </View>
              )}
            </View>
            <LessonCardAction
              state={state}
              part={part}
              showButton={showsButton}
              onButtonPress={onButtonPress}
            />
          </>
        )
      }
    </HoverableButton>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: 40,
    paddingVertical: 4,
  },
  stacked: { minHeight: 72, borderBottomWidth: 1 },
  texts: { flex: 1, marginRight: 8 },
  line: { flexDirection: 'row', alignItems: 'center' },
  second: { marginTop: 4 },
  icon: { width: 12, marginRight: 8 },
  title: { flexShrink: 1 },
  loading: { flex: 1 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  locked: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
