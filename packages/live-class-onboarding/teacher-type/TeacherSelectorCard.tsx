import { BodyText, RadioButton } from '@talkvane/components';
import { hoverEffects, useDimension, useStyledTheme } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { BilingualTeacherIcon, NativeTeacherIcon } from './icons';

type CardProps = {
  title: string;
  description: string;
  icon: ReactNode;
  selected: boolean;
  recommended?: boolean;
  onPress: () => void;
  testID: string;
};

const TeacherSelectorCard = ({
  title,
  description,
  icon,
  selected,
  recommended = false,
  onPress,
  testID,
}: CardProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isLargeScreen } = useDimension();
  return (
    // Not focusable, because keyboard and screen reader users have the radio button.
    <Pressable
      {...(!selected && hoverEffects.card)}
      accessible={false}
      tabIndex={-1}
      testID={testID}
      onPress={onPress}
      style={[
        styles.card,
        isLargeScreen && styles.share,
        {
          borderColor: selected ? color.primary : color.border,
          backgroundColor: selected ? color.lightPrimary : color.background,
        },
      ]}
    >
      <View
        style={[
          styles.badge,
          {
            borderColor: selected ? color.primary : color.backgroundVtBlue20,
            backgroundColor: selected ? color.background : color.backgroundVtBlue20,
          },
        ]}
      >
        {icon}
      </View>
      <RadioButton
        type="secondary"
        size="large"
        accessibilityLabel={`${title}, ${description}`}
        selected={selected}
        onPress={onPress}
        style={styles.radio}
      />
      <View aria-hidden>
        <View style={styles.title}>
          <BodyText size="subtitle">{title}</BodyText>
          {recommended && (
            <BodyText size="caption" color={color.primary}>
              {t('vtapp.lconboarding.step1.recommended')}
            </BodyText>
          )}
        </View>
        <BodyText size="small">{description}</BodyText>
      </View>
    </Pressable>
  );
};

type ChoiceProps = Pick<CardProps, 'selected' | 'onPress'>;

export const TeacherSelectorNativeCard = (props: ChoiceProps) => {
  const { t } = useTranslation();
  return (
    <TeacherSelectorCard
      {...props}
      testID="native-teacher-card"
      title={t('vtapp.lconboarding.step1.native.title')}
      description={t('vtapp.lconboarding.step1.native.description')}
      icon={<NativeTeacherIcon />}
    />
  );
};

export const TeacherSelectorBilingualCard = (props: ChoiceProps) => {
  const { t } = useTranslation();
  return (
    <TeacherSelectorCard
      {...props}
      recommended
      testID="bilingual-teacher-card"
      title={t('vtapp.lconboarding.step1.bilingual.title')}
      description={t('vtapp.lconboarding.step1.bilingual.description')}
      icon={<BilingualTeacherIcon />}
    />
  );
};

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 10, marginTop: 32, padding: 16, paddingTop: 44 },
  share: { flex: 1 },
  badge: {
    position: 'absolute',
    top: -32,
    left: 12,
    width: 64,
    height: 64,
    borderWidth: 1,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  radio: { position: 'absolute', top: 12, right: 12 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
