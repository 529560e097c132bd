import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { useAnnounced } from '@talkvane/platform';
import { secondaryFontFamily, usePaperTheme } from '@talkvane/themes';
import { VTButton } from '../base/VTButton';
import { VTText } from '../base/VTText';
import { useGlyphLabel } from '../controls/buttons/useGlyphLabel';
import { Icon } from '../icons/Icon';

/** The colors of each type of toast: for its text, background and border. */
const schemes = {
  success: ['toastSuccessText', 'toastSuccessBackground', 'toastSuccessBorder'],
  warning: ['toastWarningText', 'toastWarningBackground', 'toastWarningBorder'],
  error: ['background', 'error', 'error'],
} as const;

export type ToastDefaultProps = {
  /** The text, already translated. */
  message: string;
  type?: keyof typeof schemes;
  onClose?: () => void;
  buttonLabel?: string;
  onPressButton?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export const ToastDefault = ({
  message,
  type = 'success',
  onClose,
  buttonLabel,
  onPressButton,
  containerStyle,
}: ToastDefaultProps) => {
  const { colors } = usePaperTheme();
  // Toasts of an unknown type have the colors of a success message.
  const scheme = schemes[type] ?? schemes.success;
  const [text, background, border] = scheme.map((name) => colors[name]);
  const closeLabel = useGlyphLabel('times');
  useAnnounced(message);

  return (
    // The margins are on an outer view, so that a toast with full width has them too.
    <View style={styles.margins} pointerEvents="box-none">
      <View
        accessibilityRole="alert"
        style={[styles.box, { backgroundColor: background, borderColor: border }, containerStyle]}
      >
        <View style={styles.row}>
          <VTText fontSize={16} color={text} style={styles.message}>
            {message}
          </VTText>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={closeLabel}
            hitSlop={5}
            onPress={onClose}
            style={styles.close}
          >
            <Icon name="times" size={16} color={text} />
          </TouchableOpacity>
        </View>
        {!!onPressButton && !!buttonLabel && (
          <VTButton
            color={colors.background}
            onPress={() => {
              onPressButton();
              onClose?.();
            }}
            style={styles.action}
          >
            <VTText
              fontSize={16}
              fontType="bold"
              fontFamily={secondaryFontFamily}
              color={background}
            >
              {buttonLabel}
            </VTText>
          </VTButton>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  margins: { width: '100%', paddingHorizontal: 24, alignItems: 'center' },
  box: { borderWidth: 1, borderRadius: 4, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  message: { flexShrink: 1 },
  close: { marginLeft: 16 },
  action: { alignSelf: 'flex-start', marginTop: 12 },
});
