import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from 'react-native-paper';
import { VTText, VTTextInput } from '@talkvane/components';
import { Sample } from '../Sample';

export const group = 'Base';
export const title = 'Text fields';

export const Page = () => {
  const [form, setForm] = useState({ name: '', email: 'ana@', password: 'a secret', note: '' });
  const change = (text: string, name?: string) => setForm({ ...form, [name!]: text });
  return (
    <>
      <Sample name="One handler for all fields" style={styles.form}>
        <VTTextInput label="Name" name="name" value={form.name} onChangeText={change} />
        <VTTextInput error label="E-mail" name="email" value={form.email} onChangeText={change} />
        <VTTextInput
          secure
          label="Password"
          name="password"
          value={form.password}
          onChangeText={change}
          right={<TextInput.Icon icon="eye" accessibilityLabel="Show password" />}
        />
        <VTTextInput disabled label="School" value="Talkvane" onChangeText={change} />
        <VTTextInput
          multiline
          numberOfLines={4}
          name="note"
          placeholder="What would you like to talk about?"
          value={form.note}
          onChangeText={change}
        />
      </Sample>
      <View>
        <VTText fontSize={12}>{JSON.stringify(form)}</VTText>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  form: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch', maxWidth: 400 },
});
