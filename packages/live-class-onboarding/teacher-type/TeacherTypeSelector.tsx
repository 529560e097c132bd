import { BodyText, Icon, InfoBar, RadioList, VTButton } from '@talkvane/components';
import { BilingualEvent, BilingualFallbackType, TeacherType } from '@talkvane/shared-types';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TeacherSelectorBilingualCard, TeacherSelectorNativeCard } from './TeacherSelectorCard';

const BILINGUAL_FALLBACK_OPTIONS = [
  { label: 'bilingual.fallback.native.label', value: BilingualFallbackType.NATIVE },
  {
    label: 'bilingual.fallback.cancel.label',
    description: 'bilingual.fallback.cancel.description',
    value: BilingualFallbackType.BILINGUAL,
  },
];

type FallbackProps = {
  value?: BilingualFallbackType;
  onSelectionChanged: (value: BilingualFallbackType) => void;
  style?: StyleProp<ViewStyle>;
};

/** Lets the student choose what happens if no bilingual teacher is available. */
const BilingualFallbackSelector = ({ value, onSelectionChanged, style }: FallbackProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <View style={[styles.fallback, { borderColor: color.border }, style]}>
      <BodyText size="row">{t('bilingual.fallback.title')}</BodyText>
      <RadioList
        type="secondary"
        items={BILINGUAL_FALLBACK_OPTIONS}
        value={value}
        onSelectionChanged={onSelectionChanged}
      />
    </View>
  );
};

type Props = {
  /** `fallback` is undefined if the student has chosen native teachers. */
  onSave: (teacherType: TeacherType, fallback?: BilingualFallbackType) => unknown;
  /**
   * Emits an event when the student chooses a teacher type or a fallback. Not called in the onboarding, or for
   * a choice whose `default…` prop is set.
   */
  emit?: (eventType: string, data?: unknown) => void;
  defaultTeacherType?: TeacherType;
  defaultBilingualFallback?: BilingualFallbackType;
  lcOnboarding?: boolean;
  loading?: boolean;
};

export const TeacherTypeSelector = ({
  onSave,
  emit,
  defaultTeacherType,
  defaultBilingualFallback,
  lcOnboarding = false,
  loading = false,
}: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isLargeScreen } = useDimension();
  const [teacherType, setTeacherType] = useState(defaultTeacherType);
  const [fallback, setFallback] = useState(defaultBilingualFallback);
  const isBilingual = teacherType === TeacherType.BILINGUAL;

  const emitEvent = (eventType: string, data: unknown) => {
    if (!lcOnboarding) emit?.(eventType, data);
  };
  const chooseType = (chosen: TeacherType) => {
    if (chosen === TeacherType.NATIVE) setFallback(undefined);
    if (chosen === teacherType) return;
    setTeacherType(chosen);
    if (!defaultTeacherType) emitEvent(BilingualEvent.TEACHER_TYPE, chosen);
  };
  const chooseFallback = (chosen: BilingualFallbackType) => {
    if (chosen === fallback) return;
    setFallback(chosen);
    if (!defaultBilingualFallback) emitEvent(BilingualEvent.BILINGUAL_FALLBACK, chosen);
  };
  const save = () => {
    if (teacherType === TeacherType.NATIVE) return onSave(teacherType);
    return teacherType && fallback && onSave(teacherType, fallback);
  };
  return (
    <View style={styles.selector}>
      <BodyText>
        {t('vtapp.lconboarding.step1.description.part1')}
        <BodyText bold>{t('vtapp.lconboarding.step1.description.level')}</BodyText>
        {t('vtapp.lconboarding.step1.description.part2')}
      </BodyText>
      <View role="radiogroup" style={isLargeScreen ? styles.beside : styles.below}>
        <TeacherSelectorNativeCard
          selected={teacherType === TeacherType.NATIVE}
          onPress={() => chooseType(TeacherType.NATIVE)}
        />
        <TeacherSelectorBilingualCard
          selected={isBilingual}
          onPress={() => chooseType(TeacherType.BILINGUAL)}
        />
      </View>
      {isBilingual && (
        <BilingualFallbackSelector value={fallback} onSelectionChanged={chooseFallback} />
      )}
      <InfoBar backgroundColor={color.lightPrimary} style={styles.info}>
        <Icon name="exclamation-triangle" size={16} color={color.primary} />
        <BodyText size="small" style={styles.note}>
          {t('vtapp.lconboarding.step1.clarification')}
        </BodyText>
      </InfoBar>
      <VTButton
        type="accent"
        size="huge"
        disabled={!teacherType || (isBilingual && !fallback) || loading}
        loading={loading}
        onPress={save}
        style={styles.save}
      >
        {t('vtapp.lconboarding.step1.save')}
      </VTButton>
    </View>
  );
};

const styles = StyleSheet.create({
  selector: { gap: 20 },
  beside: { flexDirection: 'row', gap: 20 },
  below: { gap: 10 },
  fallback: { borderTopWidth: 1, borderBottomWidth: 1, paddingVertical: 16, gap: 12 },
  info: { padding: 12, gap: 10 },
  note: { flexShrink: 1 },
  save: { alignSelf: 'center' },
});
