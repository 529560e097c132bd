import { Picker } from '@react-native-picker/picker';
import { primaryFontFamily } from '@talkvane/themes';
import { useEffect, useMemo, useState } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ActivityIndicator, MD2Colors } from 'react-native-paper';
import { Colors, ThemedText, Typography } from '../ui';
import { useLocalTranslation } from './useLocalTranslation';
import { useLocationPopularCountries } from './useLocationPopularCountries';

type Item = { phone: string; name: string };
type Props = {
  /** Hears of the chosen country's phone, and of the first one without a touch. */
  onValueChange?: (item?: Item) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export const PopularCountriesPhoneSelector = ({ onValueChange, containerStyle }: Props) => {
  const lt = useLocalTranslation();
  const { data, isLoading } = useLocationPopularCountries();
  const items = useMemo(
    () =>
      data?.flatMap(({ phone, countryName }) =>
        phone?.vtServicePhone ? [{ phone: phone.vtServicePhone, name: countryName }] : [],
      ),
    [data],
  );

  // A choice holds for the list that it was made from.
  const [choice, setChoice] = useState({ items, index: 0 });
  const selected = choice.items === items ? choice.index : 0;

  const select = (index: number) => {
    setChoice({ items, index });
    onValueChange?.(items?.[index]);
  };
  useEffect(() => {
    onValueChange?.(items?.[0]);
    // Only a new list is reported, not a new listener.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [items]);

  if (isLoading) return <ActivityIndicator size="small" style={styles.spinner} />;
  if (!items) return null;
  const title = lt('mobile.help.selectCountry');
  return (
    <View style={[styles.panel, containerStyle]}>
      <ThemedText style={Typography.h5}>{title}</ThemedText>
      <Picker
        selectedValue={selected}
        onValueChange={(index) => select(Number(index))}
        accessibilityLabel={title}
        style={styles.picker}
      >
        {items.map(({ name }, index) => (
          <Picker.Item key={index} label={name} value={index} />
        ))}
      </Picker>
    </View>
  );
};

const styles = StyleSheet.create({
  spinner: { marginVertical: 15 },
  panel: {
    backgroundColor: MD2Colors.grey300,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 10,
    marginVertical: 10,
  },
  // Phones draw a wheel or a row of their own; a browser's drop-down is bare.
  picker: Platform.select({
    web: {
      height: 44,
      marginTop: 6,
      paddingHorizontal: 10,
      borderRadius: 8,
      borderColor: MD2Colors.grey500,
      backgroundColor: Colors.background,
      fontSize: 16,
      ...primaryFontFamily.regular,
    },
    default: {},
  }),
});
