import { memo, useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ErrorMessageBox } from '../pieces/ErrorMessageBox';
import { VTButton } from '../../base/VTButton';

type FormButton = {
  onPress?: () => void;
  label?: ReactNode;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

type FormFooterProps = {
  buttonSubmit: FormButton & { loading?: boolean; disabled?: boolean };
  buttonCancel?: FormButton;
  /** The error message in Markdown. */
  error?: string;
  style?: StyleProp<ViewStyle>;
};

/** The footer of a form, with its error and its buttons. */
export const FormFooter = memo(function FormFooter({
  buttonSubmit,
  buttonCancel,
  error,
  style,
}: FormFooterProps) {
  const { loading = false, disabled = false } = buttonSubmit;
  const cancel = useMemo(
    () =>
      buttonCancel && (
        <VTButton
          mode="outlined"
          onPress={buttonCancel.onPress}
          style={[styles.cancel, buttonCancel.style]}
          labelStyle={[styles.label, buttonCancel.labelStyle]}
        >
          {buttonCancel.label}
        </VTButton>
      ),
    [buttonCancel],
  );
  return (
    <View style={styles.footer}>
      <ErrorMessageBox text={error} style={styles.below} />
      <View
        style={[
          styles.buttons,
          styles.below,
          { justifyContent: buttonCancel ? 'flex-end' : 'center' },
          style,
        ]}
      >
        {cancel}
        <VTButton
          onPress={buttonSubmit.onPress}
          loading={loading}
          disabled={disabled || loading}
          style={[
            { opacity: loading ? 0.5 : 1 },
            !buttonCancel && styles.alone,
            !disabled && buttonSubmit.style,
          ]}
          labelStyle={[styles.label, !disabled && buttonSubmit.labelStyle]}
        >
          {buttonSubmit.label}
        </VTButton>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { width: '100%' },
  below: { marginTop: 38 },
  buttons: { flexDirection: 'row' },
  cancel: { marginRight: 10 },
  alone: { minWidth: 150 },
  label: { fontSize: 18 },
});
