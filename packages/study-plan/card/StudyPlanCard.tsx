import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card, LinkButton, VTButton, VTText } from '@talkvane/components';
import type { StudyPlanType } from '@talkvane/shared-types';
import { hoverEffects, useDimension, useStyledTheme } from '@talkvane/themes';
import type { StudyPlanOption } from '../options';
import { StudyPlanCardBadge } from './StudyPlanCardBadge';
import { CARD_PADDING, StudyPlanGoals } from './StudyPlanGoals';

type Props = Partial<Omit<StudyPlanOption, 'title'>> & {
  title: string;
  selected?: boolean;
  onSelect?: (value: StudyPlanType) => void;
  /**
   * Downloads the PDF guide. Undefined until the student's profile has loaded, because the guide depends on the
   * student's level.
   */
  onDownloadGuide?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const StudyPlanCard = ({
  title,
  value,
  goals = [],
  icon,
  recommended,
  selected = false,
  onSelect,
  onDownloadGuide,
  style,
}: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMediumSize } = useDimension();
  const select = () => {
    if (onSelect && value) onSelect(value);
  };
  return (
    <View
      {...(!selected && hoverEffects.card)}
      style={[styles.card, { maxWidth: isMediumSize ? 343 : 354 }, style]}
    >
      {/* The card is behind the content, not around it. It is a radio button, which can't contain other
          buttons. */}
      <Card
        accessibilityLabel={title}
        selected={selected}
        recommendedText={recommended ? t('studyplan.card.recommended') : undefined}
        icon={icon}
        onPress={select}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.content, styles.letThrough]}>
        <View style={styles.still}>
          <StudyPlanCardBadge selected={selected} style={styles.badge} />
          <VTText fontSize={24} fontType="bold" color={selected ? color.primary : color.black}>
            {title}
          </VTText>
        </View>
        <LinkButton
          text={t('studyplan.card.download')}
          fontType="italic"
          disabled={!onDownloadGuide}
          onPress={onDownloadGuide}
          style={styles.link}
        />
        <View style={styles.still}>
          <StudyPlanGoals goals={goals} />
        </View>
        {!selected && (
          <VTButton type="accent" onPress={select} style={styles.button}>
            {t('studyplan.card.cta')}
          </VTButton>
        )}
        {/* A selected card has no button. This view takes up the same space, so that nothing moves. */}
        {selected && onSelect && <View style={styles.placeholder} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: 8 },
  content: { padding: CARD_PADDING, paddingTop: 32, gap: 10 },
  letThrough: { pointerEvents: 'box-none' },
  still: { pointerEvents: 'none' },
  badge: { position: 'absolute', top: -31, right: 1 - CARD_PADDING },
  link: { alignSelf: 'flex-start', minHeight: 32 },
  button: { alignSelf: 'center', marginTop: 5 },
  placeholder: { height: 36, marginTop: 5 },
});
