import { Picker } from '@react-native-picker/picker';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ActivityIndicator, MD2Colors } from 'react-native-paper';
import { ThemedText, Typography } from '../ui';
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
  const [selected, setSelected] = useState(0);
  const items = useMemo(
    () =>
      data?.flatMap(({ phone, countryName }) =>
        phone?.vtServicePhone ? [{ phone: phone.vtServicePhone, name: countryName }] : [],
      ),
    [data],
  );

  const select = (index: number) => {
    setSelected(index);
    onValueChange?.(items?.[index]);
  };
  useEffect(() => {
    select(0);
    // Only a new list starts over.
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
  picker: {},
});
