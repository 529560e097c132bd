import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { EllipseIcon } from './EmojiDivider';
import { MDText } from '../../pieces/MDText';
import { VTButton, type VTButtonProps } from '../../base/VTButton';
import { Icon } from '../../icons/Icon';

type MessageButton = Omit<VTButtonProps, 'children'> & { label: string };

type WarnMessageProps = {
  styleContainer?: StyleProp<ViewStyle>;
  buttons: MessageButton[];
  /** The message in Markdown. */
  body?: string;
  /** If set, a check mark appears above the title. The value itself isn't rendered. */
  roundedIcon?: ReactNode;
  title?: string;
};

/** A centered message on a portal's page, with buttons for the next steps. */
export const WarnMessage = ({
  styleContainer,
  buttons,
  body,
  roundedIcon,
  title,
}: WarnMessageProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={[styles.container, styleContainer]}>
      {!!roundedIcon && (
        <EllipseIcon iconSize={32}>
          <Icon name="check" size={32} color={color.primary} />
        </EllipseIcon>
      )}
      {!!title && (
        <MDText size={24} style={styles.text}>
          {`**${title}**`}
        </MDText>
      )}
      {!!body && <MDText style={styles.text}>{body}</MDText>}
      <View style={styles.buttons}>
        {buttons.map(({ label, style, ...button }, index) => (
          <VTButton
            key={`${label}-${index}`}
            size="huge"
            style={[styles.button, style]}
            {...button}
          >
            {label}
          </VTButton>
        ))}
      </View>
    </View>
  );
};

export default WarnMessage;

type SuccessMessageProps = Pick<WarnMessageProps, 'body' | 'title'> & {
  onContinue: () => void;
  continueLabel: string;
  style?: StyleProp<ViewStyle>;
};

export const SuccessMessage = ({
  onContinue,
  continueLabel,
  style,
  ...message
}: SuccessMessageProps) => (
  <WarnMessage
    {...message}
    styleContainer={style}
    roundedIcon
    buttons={[{ label: continueLabel, onPress: onContinue }]}
  />
);

const styles = StyleSheet.create({
  container: {
    width: 630,
    maxWidth: '100%',
    marginVertical: 40,
    alignSelf: 'center',
    alignItems: 'center',
  },
  text: { marginTop: 14 },
  buttons: { width: '80%', flexDirection: 'row', justifyContent: 'space-around' },
  button: { marginTop: 18 },
});
