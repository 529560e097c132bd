import { ChoiceMenu, VTButton } from '@talkvane/components';
import { StyleSheet, View } from 'react-native';

type Props<T> = { label: string; items: readonly T[]; onChoose: (item: T) => void };

export const PanelMenu = <T extends string>({ label, items, onChoose }: Props<T>) => (
  <View style={styles.menu}>
    <ChoiceMenu
      anchor={(open) => (
        <VTButton mode="text" onPress={open}>
          {label}
        </VTButton>
      )}
      choices={items.map((item) => ({ title: item.toUpperCase(), onPress: () => onChoose(item) }))}
    />
  </View>
);

const styles = StyleSheet.create({ menu: { alignSelf: 'center' } });
