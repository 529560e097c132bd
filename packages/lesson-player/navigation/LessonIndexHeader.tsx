import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isBigScreen, SafeAreaView, ThemedText2 } from '../pieces';
import { useColors, useLessonContext } from '../provider';
import { NavbarIconButton } from './NavbarIconButton';

export const LessonIndexHeader = ({ title, subtitle }: { title?: string; subtitle?: string }) => {
  const { t } = useTranslation();
  const colors = useColors();
  const { hideIndex } = useLessonContext();
  if (!title && !subtitle) return null;
  const close = (icon: string) => (
    <NavbarIconButton
      icon={icon}
      size={18}
      onPress={hideIndex}
      accessibilityLabel={t('nav.closeActivities')}
      iconButtonStyle={styles.close}
    />
  );
  return (
    <SafeAreaView
      edges={['top']}
      style={{ borderBottomWidth: 1, borderBottomColor: colors.grayLight }}
    >
      <View style={styles.row}>
        {!isBigScreen() && close('arrow-left')}
        <View style={styles.texts}>
          {!!title && (
            <ThemedText2 accessibilityRole="header" fontWeightStyle="bold" fontSize={18}>
              {title}
            </ThemedText2>
          )}
          {!!subtitle && (
            <ThemedText2 type="silverGray" fontSize={14}>
              {subtitle}
            </ThemedText2>
          )}
        </View>
        {isBigScreen() && close('times')}
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  /** A touch target of 44 points that takes up no more space than its icon. */
  close: { width: 44, height: 44, margin: -8.5 },
  texts: { flex: 1, gap: 2 },
});
