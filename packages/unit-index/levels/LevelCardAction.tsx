import { Icon, VTButton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ColorValue } from 'react-native';
import type { CardState } from '../state-colors';

const Mark = ({ icon, color }: { icon: string; color: ColorValue }) => {
  const { white } = useStyledTheme().color;
  return (
    <View style={[styles.mark, { backgroundColor: color }]}>
      <Icon name={icon} size={14} color={white} />
    </View>
  );
};

/** What a level's state lets the student do, or why nothing. */
export const LevelCardAction = (props: { state?: CardState; onContinuePress: () => void }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  switch (props.state) {
    case 'blocked':
      return <Mark icon="lock" color={color.border} />;
    case 'done':
      return <Mark icon="check" color={color.success} />;
    case 'current':
      return <VTButton onPress={props.onContinuePress}>{t('button.continue')}</VTButton>;
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  mark: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
