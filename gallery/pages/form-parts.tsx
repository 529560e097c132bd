import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CircleIconButton,
  FormFooter,
  HoverableButton,
  IconButton,
  LinkButton,
  LinkText,
  RecordButton,
  Textarea,
  TextInputWithLink,
  VTText,
} from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';

export const group = 'Kit';
export const title = 'Buttons with glyphs, and parts of forms';

export const Page = () => {
  const { color } = useStyledTheme();
  const [values, setValues] = useState<Record<string, string>>({ username: '', password: '' });
  const [note, setNote] = useState('');
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  const change = (text: string, name = '') => setValues((all) => ({ ...all, [name]: text }));

  return (
    <View style={styles.page}>
      <View style={styles.row}>
        <CircleIconButton name="share" onPress={press} />
        <CircleIconButton name="facebook-f" onPress={press} borderColor={color.border} />
        <CircleIconButton name="times" onPress={press} disabled />
        <IconButton name="lightbulb" size={20} color={color.primary} onPress={press} />
        <IconButton name="language" size={16} color={color.dark2} onPress={press}>
          <VTText>Translate</VTText>
        </IconButton>
        <LinkButton text="Download the guide" fontType="italic" onPress={press} />
        <LinkText label="Change the hour" onPress={press} />
        <HoverableButton onPress={press}>
          {(isHovered) => (
            <VTText color={isHovered ? color.primary : undefined}>
              {isHovered ? 'A pointer is here' : 'Point at me'}
            </VTText>
          )}
        </HoverableButton>
      </View>
      <VTText testID="presses">{`Pressed ${presses}`}</VTText>

      <View style={styles.row}>
        <RecordButton onPress={press} />
        <RecordButton isRecording showAnimation onPress={press} />
        <RecordButton hasRecording onPress={press} />
        <RecordButton isLoading onPress={press} />
      </View>

      <View style={styles.form}>
        <TextInputWithLink
          label="Username"
          name="username"
          value={values.username}
          onChangeText={change}
          linkText="Forgot your username?"
          onLinkPress={press}
          testID="name"
        />
        <TextInputWithLink
          secure
          label="Password"
          name="password"
          value={values.password}
          onChangeText={change}
          testID="secret"
        />
        <Textarea
          value={note}
          onChangeText={setNote}
          placeholder="Your message"
          style={[styles.area, { borderColor: color.border }]}
        />
        <FormFooter
          error="**Sorry!** Please fill in both."
          buttonSubmit={{ label: 'Send', onPress: press }}
          buttonCancel={{ label: 'Cancel', onPress: press }}
        />
        <FormFooter buttonSubmit={{ label: 'Sending', loading: true, onPress: press }} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 28 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 20 },
  form: { width: '100%', maxWidth: 420, gap: 12 },
  area: { minHeight: 72, borderWidth: 1, borderRadius: 8 },
});
