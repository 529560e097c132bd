import { Loading } from '@talkvane/components';
import { lazyWithPreload } from '@talkvane/utils';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, FailedState } from '../../ui';
import { useLocalTranslation } from './useLocalTranslation';
import { useLocationPopularCountries } from './useLocationPopularCountries';

const PickerFailed = ({ tryAgain }: { tryAgain: () => void }) => <FailedState onRetry={tryAgain} />;

// Lazy-loaded, because only the help pages need the picker.
const CountryPicker = lazyWithPreload(
  () => import('./CountryPicker').then((module) => module.CountryPicker),
  { fallback: <Loading size="small" />, Failed: PickerFailed },
);

type Item = { phone: string; name: string };
type Props = {
  /**
   * Called when the student chooses a country. Also called with the first country when the countries have
   * loaded.
   */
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

  // The index of the chosen country in `items`. If `items` changes, the first country is selected.
  const [choice, setChoice] = useState({ items, index: 0 });
  const selected = choice.items === items ? choice.index : 0;

  const select = (index: number) => {
    setChoice({ items, index });
    onValueChange?.(items?.[index]);
  };
  useEffect(() => {
    onValueChange?.(items?.[0]);
    // Only runs when the countries change. For a new `onValueChange`, it would report the first country instead
    // of the selected one.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [items]);

  if (isLoading) return <Loading size="small" style={styles.spinner} />;
  if (!items) return null;
  const title = lt('mobile.help.selectCountry');
  return (
    <View style={[styles.panel, containerStyle]}>
      <BodyText size="small" bold>
        {title}
      </BodyText>
      <CountryPicker
        names={items.map(({ name }) => name)}
        selected={selected}
        onSelect={select}
        accessibilityLabel={title}
      />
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
});
