import { BodyText, Icon, VTText } from '@talkvane/components';
import { TeacherType } from '@talkvane/shared-types';
import { space, useStyledTheme } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { BilingualTeacherIcon, NativeTeacherIcon, NullTeacherIcon } from './icons';

const ChangeTeacherTypeButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.link}>
      <VTText fontType="italic" color={color.primary}>
        {t('vtapp.lconboarding.selector.link.active')}
      </VTText>
      <Icon name="chevron-right" size={12} color={color.primary} />
    </TouchableOpacity>
  );
};

type Props = { selectedTeacherType?: TeacherType; onChangePress: () => void };

/** Shows the kind of teacher for the student's live classes, with a link to change it. */
export const SelectTeacherTypeBanner = ({ selectedTeacherType, onChangePress }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { fontScale } = useWindowDimensions();
  const kinds = {
    [TeacherType.NATIVE]: {
      TeacherIcon: NativeTeacherIcon,
      title: t('vtapp.lconboarding.native.title'),
    },
    [TeacherType.BILINGUAL]: {
      TeacherIcon: BilingualTeacherIcon,
      title: t('vtapp.lconboarding.bilingual.title'),
    },
  };
  // Falls back to a neutral icon if no kind is chosen, or if this version of the app doesn't know the kind.
  const { TeacherIcon, title } = (selectedTeacherType && kinds[selectedTeacherType]) || {
    TeacherIcon: NullTeacherIcon,
    title: t('vtapp.lconboarding.selector.title.null'),
  };
  return (
    <LinearGradient
      colors={[color.background, color.lightPrimary, color.background]}
      isHorizontal
      style={styles.row}
    >
      <View style={[styles.badge, { backgroundColor: color.backgroundVtBlue20 }]}>
        <TeacherIcon width={32} height={32} />
      </View>
      <BodyText size="row" style={[styles.title, { minWidth: 60 * fontScale }]}>
        {title}
      </BodyText>
      <ChangeTeacherTypeButton onPress={onChangePress} />
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginBottom: space.s,
    paddingVertical: 5,
    paddingHorizontal: 15,
  },
  badge: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
