import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { space, useStyledTheme } from '@talkvane/themes';
import { Heading } from '../base/Heading';
import { Icon } from '../icons/Icon';

type ModalHeaderProps = { title: string; onClose: () => void };

export const ModalHeader = ({ title, onClose }: ModalHeaderProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <View style={styles.row}>
      <Heading level="section" style={styles.title}>
        {title}
      </Heading>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('vtapp.shell.close')}
        onPress={onClose}
        style={styles.close}
      >
        <Icon name="times" size={18} color={color.dark2} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  title: { flex: 1, paddingVertical: 9 },
  close: {
    width: 44,
    height: 44,
    marginRight: -13,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
