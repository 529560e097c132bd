import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DropdownMenu,
  InputPicker,
  StudentAssignmentForm,
  SuccessMessage,
  Tooltip,
  VTText,
  WarnMessage,
  type TooltipProps,
} from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { Sample } from '../Sample';

export const group = 'Composites';
export const title = 'Pickers, menus and portal forms';

const areaCodes = [
  { title: 'Argentina (+54)', value: 54 },
  { title: 'Brazil (+55)', value: 55 },
  { title: 'Mexico (+52)', value: 52 },
  { title: 'Spain (+34)', value: 34 },
  { title: 'Turkey (+90)', value: 90 },
  { title: 'United States (+1)', value: 1 },
  { title: 'Vietnam (+84)', value: 84 },
];

const alignments: NonNullable<TooltipProps['align']>[] = ['left', 'right', 'top-left', 'top-right'];

export const Page = () => {
  const { color } = useStyledTheme();
  const [areaCode, setAreaCode] = useState<string | number>();
  const [done, setDone] = useState('Nothing done yet');
  const menuItems = ['Edit', 'Share', 'Remove'].map((label) => ({
    label,
    onPress: () => setDone(`Done: ${label}`),
  }));
  return (
    <>
      <Sample name="Input picker" style={styles.column}>
        <InputPicker
          mode="outlined"
          label="Area code"
          title="Where is your phone from?"
          items={areaCodes}
          defaultItemValue={areaCode}
          onChange={setAreaCode}
          style={styles.field}
        />
        <VTText>Reported: {JSON.stringify(areaCode ?? null)}</VTText>
        <InputPicker
          mode="outlined"
          label="Area code"
          title="Where is your phone from?"
          items={areaCodes}
          defaultItemValue={90}
          onChange={() => {}}
          style={styles.field}
        />
        <InputPicker mode="outlined" label="Loading" items={[]} loading onChange={() => {}} />
      </Sample>
      <Sample name="Menu">
        <DropdownMenu menuItems={menuItems} color={color.dark1} size={18} closeOnPress />
        <VTText>{done}</VTText>
      </Sample>
      <Sample name="Link tooltips" style={styles.tooltips}>
        {alignments.map((align) => (
          <View key={align} style={[styles.anchor, { backgroundColor: color.backgroundVtBlue20 }]}>
            <VTText>{align}</VTText>
            <Tooltip align={align} buttons={[menuItems[0], null, menuItems[1]]} height={88} />
          </View>
        ))}
      </Sample>
      <Sample name="Student assignment" style={styles.column}>
        <StudentAssignmentForm
          labels={{
            firstNameLabel: 'First name',
            lastNameLabel: 'Last name',
            emailLabel: 'Email',
            buttonSubmit: 'Assign',
            buttonCancel: 'Cancel',
          }}
          onSubmit={(...texts) => setDone(`Done: ${texts.join(', ')}`)}
          onCancel={() => setDone('Done: nothing')}
        />
        <WarnMessage
          title="Assign this licence?"
          body="It can't be **taken back** for a month."
          buttons={[
            { label: 'Not now', mode: 'outlined' },
            { label: 'Assign it', type: 'accent' },
          ]}
        />
        <SuccessMessage
          title="Licence assigned"
          body="We wrote to Ana."
          continueLabel="Continue"
          onContinue={() => {}}
        />
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch', maxWidth: 640 },
  field: { backgroundColor: 'white' },
  tooltips: { columnGap: 32, rowGap: 200, marginVertical: 100 },
  anchor: { width: 200, padding: 8 },
});
