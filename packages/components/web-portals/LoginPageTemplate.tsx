import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CenteredPanel } from './page/CenteredPanel';
import { InterText } from '../pieces/InterText';
import { TalkvaneLogo } from '../icons/talkvane-logos';
import { LogosRow } from './pieces/LogosRow';
import { Copyright } from './Copyright';

type LoginHeaderProps = { title?: string; logo?: ReactElement };

const LoginHeader = ({ title, logo = <TalkvaneLogo /> }: LoginHeaderProps) => (
  <View style={styles.header}>
    {logo}
    <InterText
      accessibilityRole="header"
      fontType="bold"
      fontSize={20}
      textAlign="center"
      style={styles.title}
    >
      {title}
    </InterText>
  </View>
);

type LoginPageTemplateProps = LoginHeaderProps & {
  children?: ReactNode;
  backgroundColor?: string;
  /** The text of the page's footer. */
  copyright?: ReactNode;
  showLogos?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The layout of a portal's log-in page, for a log-in form or other content. */
export const LoginPageTemplate = ({
  children,
  title,
  logo,
  backgroundColor,
  copyright,
  showLogos = false,
  style,
}: LoginPageTemplateProps) => (
  <>
    <CenteredPanel
      backgroundColor={backgroundColor}
      style={[styles.page, style]}
      contentStyle={styles.panel}
      footer={
        showLogos && (
          <View style={styles.logos}>
            <LogosRow />
          </View>
        )
      }
    >
      <LoginHeader title={title} logo={logo} />
      {children}
    </CenteredPanel>
    {!!copyright && <Copyright>{copyright}</Copyright>}
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  panel: { paddingVertical: 32 },
  header: { alignItems: 'center' },
  title: { marginTop: 16 },
  logos: { width: 400, maxWidth: '90%', marginTop: 20 },
});
