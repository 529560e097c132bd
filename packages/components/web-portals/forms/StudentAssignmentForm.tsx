import { useState } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';
import { VTTextInput } from '../../base/VTTextInput';
import { FormFooter } from './FormFooter';

type Labels = Record<
  'firstNameLabel' | 'lastNameLabel' | 'emailLabel' | 'buttonSubmit' | 'buttonCancel',
  string
>;

type StudentAssignmentFormProps = {
  labels: Labels;
  isLoading?: boolean;
  error?: string;
  onSubmit: (firstName: string, lastName: string, email: string) => void;
  onCancel: () => void;
  buttonTextColorConfirm?: ColorValue;
  buttonTextColorCancel?: ColorValue;
};

const fields = [
  { name: 'firstName', autoComplete: 'name', textContentType: 'name' },
  { name: 'lastName', autoComplete: 'name-family', textContentType: 'familyName' },
  { name: 'email', autoComplete: 'email', textContentType: 'emailAddress' },
] as const;

/** A form that assigns a license to a student. */
export const StudentAssignmentForm = ({
  labels,
  isLoading,
  error,
  onSubmit,
  onCancel,
  buttonTextColorConfirm,
  buttonTextColorCancel,
}: StudentAssignmentFormProps) => {
  const [texts, setTexts] = useState({ firstName: '', lastName: '', email: '' });
  const { firstName, lastName, email } = texts;
  return (
    <View>
      {fields.map((field) => (
        <VTTextInput
          key={field.name}
          {...field}
          label={labels[`${field.name}Label`]}
          value={texts[field.name]}
          onChangeText={(text) => setTexts((before) => ({ ...before, [field.name]: text }))}
          style={field.name !== 'email' && styles.apart}
        />
      ))}
      <FormFooter
        buttonSubmit={{
          label: labels.buttonSubmit,
          loading: isLoading,
          disabled: !firstName || !lastName || !email,
          onPress: () => onSubmit(firstName, lastName, email),
          labelStyle: !!buttonTextColorConfirm && { color: buttonTextColorConfirm },
        }}
        buttonCancel={{
          label: labels.buttonCancel,
          onPress: onCancel,
          style: !!buttonTextColorCancel && { borderColor: buttonTextColorCancel },
          labelStyle: !!buttonTextColorCancel && { color: buttonTextColorCancel },
        }}
        error={error}
      />
    </View>
  );
};

export default StudentAssignmentForm;

const styles = StyleSheet.create({ apart: { marginBottom: 18 } });
