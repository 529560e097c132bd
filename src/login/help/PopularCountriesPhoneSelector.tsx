import { Loading } from '@talkvane/components';
import { lazyPart } from '@talkvane/utils';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, FailedState } from '../../ui';
import { useLocalTranslation } from './useLocalTranslation';
import { useLocationPopularCountries } from './useLocationPopularCountries';

const PickerFailed = ({ tryAgain }: { tryAgain: () => void }) => <FailedState onRetry={tryAgain} />;

// The log-in screen needs no country yet.
const CountryPicker = lazyPart(
  () => import('./CountryPicker').then((module) => module.CountryPicker),
  { waiting: <Loading size="small" />, Failed: PickerFailed },
);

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
    // A new list is reported, a new listener isn't.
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
