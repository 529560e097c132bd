import { secondaryFontFamily } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { AnimatedCircularProgress } from 'react-native-circular-progress';
import { Colors, ThemedText } from '../../ui';

type LinkProps = { text: string; about: string; onPress?: () => void };

const Link = ({ text, about, onPress }: LinkProps) => (
  <Pressable
    accessibilityRole="link"
    // Every part of the level has a link of the same words.
    accessibilityLabel={`${text} ${about}`}
    hitSlop={4}
    onPress={onPress}
    style={styles.link}
  >
    <ThemedText type="secondary" style={styles.linkText}>
      {text}
    </ThemedText>
  </Pressable>
);

type Props = {
  currentValue?: number;
  maxValue?: number;
  /** From 0 to 100. */
  currentPercentage?: number;
  title: string;
  label: string;
  subLabel?: string;
  fillColor: string;
  onLabelPress: () => void;
  onSubLabelPress?: () => void;
};

export const LevelObjectivesItem = ({
  currentValue = 0,
  maxValue = 0,
  currentPercentage = 0,
  title,
  label,
  subLabel,
  fillColor,
  onLabelPress,
  onSubLabelPress,
}: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <ThemedText type="onBackgroundAlt" style={styles.title}>
          {title}
        </ThemedText>
        <Link text={label} about={title} onPress={onLabelPress} />
        {!!subLabel && (
          <View style={styles.second}>
            <Link text={subLabel} about="" onPress={onSubLabelPress} />
          </View>
        )}
      </View>
      <View style={styles.circle}>
        <AnimatedCircularProgress
          size={90}
          width={8}
          backgroundWidth={5}
          backgroundColor="#f1f1f1"
          rotation={0}
          lineCap="round"
          tintColor={fillColor}
          fill={Math.min(currentPercentage, 100)}
        >
          {() => (
            <>
              <ThemedText maxFontSizeMultiplier={1.1} style={[styles.value, { color: fillColor }]}>
                {currentValue}
              </ThemedText>
              <ThemedText
                type="onSurfaceGrayedOut"
                maxFontSizeMultiplier={1.1}
                style={styles.maximum}
              >
                {`${t('of')} ${maxValue}`}
              </ThemedText>
            </>
          )}
        </AnimatedCircularProgress>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 90, justifyContent: 'center' },
  circle: {
    position: 'absolute',
    left: 0,
    width: 84,
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 42,
    backgroundColor: Colors.background,
  },
  value: { ...secondaryFontFamily.bold, fontSize: 28, lineHeight: 32 },
  maximum: { fontSize: 16, lineHeight: 18 },
  box: {
    marginLeft: 40,
    paddingLeft: 65,
    paddingRight: 10,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 16,
  },
  title: { ...secondaryFontFamily.semiBold, fontSize: 20, lineHeight: 26 },
  link: { alignSelf: 'flex-start', minHeight: 24, justifyContent: 'center' },
  linkText: { fontSize: 16, lineHeight: 22 },
  second: { marginTop: 8 },
});
