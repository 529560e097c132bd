import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { secondaryFontFamily, usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { MDText } from '../pieces/MDText';
import { CenteredPanel } from './page/CenteredPanel';
import { LinkText } from '../controls/LinkText';
import { Icon } from '../icons/Icon';

type MessageType = 'success' | 'warning';

const IconMessage = ({ type }: { type: MessageType }) => {
  const { color } = useStyledTheme();
  const { colors } = usePaperTheme();
  const [glyph, backgroundColor] =
    type === 'success' ? ['check', color.primary] : ['exclamation-triangle', color.accent];
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Icon name={glyph} type="solid" size={20} color={colors.white} />
    </View>
  );
};

type LoginMessagePanelProps = {
  title?: string;
  backAction?: () => void;
  type?: MessageType;
  /** The message in Markdown. */
  message?: string;
  textLink?: ReactNode;
  actionLink?: () => void;
};

/** Shows the result of a request on the log-in pages, with a link to continue. */
export const LoginMessagePanel = ({
  title,
  backAction,
  type = 'success',
  message = '',
  textLink,
  actionLink,
}: LoginMessagePanelProps) => {
  const { color } = useStyledTheme();
  return (
    <CenteredPanel header={title} backAction={backAction} contentStyle={styles.panel}>
      <View style={styles.content}>
        <IconMessage type={type} />
        <View style={styles.message}>
          <MDText size={16} fontFamily={secondaryFontFamily} color={color.dark1}>
            {message}
          </MDText>
        </View>
        <LinkText
          label={textLink}
          onPress={actionLink}
          fontSize={16}
          fontType="italic"
          color={color.primary}
          style={styles.link}
          textStyle={styles.linkText}
        />
      </View>
    </CenteredPanel>
  );
};

type OutcomePanelProps = { backAction?: () => void; actionLink?: () => void };

export const RecoverError = (actions: OutcomePanelProps) => (
  <LoginMessagePanel
    {...actions}
    title="Recover your login info"
    type="warning"
    message={
      'Oops! Seems like there was an error recovering your login info. \n Please, try again.'
    }
    textLink="Try Again"
  />
);

export const RecoverSuccess = ({
  type,
  ...actions
}: OutcomePanelProps & { type: 'password' | 'username' }) => (
  <LoginMessagePanel
    {...actions}
    title={`Recover your ${type}`}
    message={
      type === 'password'
        ? 'Almost ready! Please, check your email inbox and follow the instructions.'
        : 'Good news! We sent your username to your email. Want to try login again?'
    }
    textLink="Go to Login"
  />
);

const styles = StyleSheet.create({
  panel: { padding: 32 },
  content: { width: '100%', alignItems: 'center', marginTop: 24 },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: { alignSelf: 'flex-start', marginTop: 16 },
  link: { alignSelf: 'flex-start', marginTop: 64, marginBottom: 0 },
  linkText: { textDecorationLine: 'underline' },
});
