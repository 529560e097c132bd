import { PopupMenu, VTButton } from '@talkvane/components';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Menu } from 'react-native-paper';

type Props<T> = { label: string; items: readonly T[]; onChoose: (item: T) => void };

export const ChoiceMenu = <T extends string>({ label, items, onChoose }: Props<T>) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.menu}>
      <PopupMenu
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        anchor={
          <VTButton mode="text" onPress={() => setIsOpen(true)}>
            {label}
          </VTButton>
        }
      >
        {items.map((item) => (
          <Menu.Item
            key={item}
            title={item.toUpperCase()}
            onPress={() => {
              onChoose(item);
              setIsOpen(false);
            }}
          />
        ))}
      </PopupMenu>
    </View>
  );
};

const styles = StyleSheet.create({ menu: { alignSelf: 'center' } });
