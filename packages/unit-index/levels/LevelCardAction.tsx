import { Icon, VTButton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Lock } from '../Lock';
import type { CardState } from '../state-colors';

/** A check mark for completed levels, a lock for locked ones. */
const LevelCardMark = ({ state }: { state: 'done' | 'blocked' }) => {
  const { border, success, white } = useStyledTheme().color;
  const isDone = state === 'done';
  const iconProps = { size: 14, color: white };
  return (
    <View style={[styles.mark, { backgroundColor: isDone ? success : border }]}>
      {isDone ? <Icon name="check" {...iconProps} /> : <Lock isLevelLocked {...iconProps} />}
    </View>
  );
};

/** The "Continue" button of the current level, or an icon for completed and locked levels. */
export const LevelCardAction = (props: { state?: CardState; onContinuePress: () => void }) => {
  const { t } = useTranslation();
  switch (props.state) {
    case 'blocked':
    case 'done':
      return <LevelCardMark state={props.state} />;
    case 'current':
      return <VTButton onPress={props.onContinuePress}>{t('button.continue')}</VTButton>;
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  mark: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
