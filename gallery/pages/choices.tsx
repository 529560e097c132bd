import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  RadioButton,
  ToggleButton,
  ToggleButtonGroup,
  VTCheckbox,
  VTText,
} from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';

export const group = 'Kit';
export const title = 'Choices';

const days = ['Monday', 'Tuesday', 'Wednesday'];

export const Page = () => {
  const { color } = useStyledTheme();
  const [isChecked, setChecked] = useState(false);
  const [plan, setPlan] = useState('moderate');
  const [reports, setReports] = useState<string[][]>([]);
  const report = (chosen: string[]) => setReports((all) => [...all, chosen]);

  return (
    <View style={styles.page}>
      <View style={styles.row}>
        <VTCheckbox
          isChecked={isChecked}
          onPress={() => setChecked(!isChecked)}
          accessibilityLabel="I agree"
        />
        <VTCheckbox isChecked size={24} accessibilityLabel="Larger" />
        {['moderate', 'frequent'].map((name) => (
          <RadioButton
            key={name}
            size="large"
            selected={plan === name}
            onPress={() => setPlan(name)}
            accessibilityLabel={name}
          />
        ))}
        <RadioButton selected accessibilityLabel="Small" />
        <RadioButton selected type="secondary" size="large" accessibilityLabel="Secondary" />
        <RadioButton hoveredApplied size="large" accessibilityLabel="Hovered" />
      </View>

      <ToggleButtonGroup style={styles.options} onChange={report} accessibilityLabel="One day">
        {days.map((day) => (
          <View key={day}>
            <ToggleButton label={day} value={day} containerStyle={styles.option} />
          </View>
        ))}
      </ToggleButtonGroup>
      <VTText testID="reports">{JSON.stringify(reports)}</VTText>

      <ToggleButtonGroup
        multiple
        value={days.slice(0, 2)}
        style={styles.options}
        accessibilityLabel="Several days"
      >
        <ToggleButton
          label="Monday"
          value="Monday"
          mode="outlined"
          containerStyle={styles.option}
        />
        <ToggleButton label="Tuesday" value="Tuesday" mode="text" containerStyle={styles.option} />
        <ToggleButton
          label="In the middle"
          value="middle"
          sparseRight
          containerStyle={styles.option}
        />
        <ToggleButton label="Not now" value="never" disabled containerStyle={styles.option} />
      </ToggleButtonGroup>
      <View style={{ padding: 16, backgroundColor: color.blueDark }}>
        <ToggleButton label="On a dark background" ghost selected containerStyle={styles.option} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 28, maxWidth: 420 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  options: { gap: 8 },
  option: { padding: 10 },
});
