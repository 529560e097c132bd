import { HeaderHeightContext } from '@react-navigation/elements';
import { isWebUrl, WebView, type WebViewProps } from '@talkvane/platform';
import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { ThemedContainer } from '../look/ThemedContainer';
import { ErrorScreen } from './ErrorScreen';
import { FailedPage } from './FailedPage';
import { LoadingScreen } from './LoadingScreen';

/**
 * Whether the keyboard covers web pages. On iPhones, and from Android 10 on, web pages make room for it
 * themselves.
 */
const isCoveredByKeyboard = Platform.OS === 'android' && Platform.Version < 29;

type Props = Omit<WebViewProps, 'source'> & {
  url?: string;
  /**
   * Called for each page that starts to load. Exams use the page's URL to find out how far the student is.
   */
  loadStart?: WebViewProps['onLoadStart'];
};

export const WebViewWithLoading = ({ url, loadStart, ...props }: Props) => {
  const { t } = useTranslation();
  const headerHeight = useContext(HeaderHeightContext);
  const [loading, setLoading] = useState(true);
  if (!url) return <View />;
  // Shows an error for URLs that aren't http or https. They never load, so the spinner would stay forever.
  if (!isWebUrl(url)) return <ErrorScreen message={t('vtapp.kit.failed')} />;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isCoveredByKeyboard}
      keyboardVerticalOffset={headerHeight}
      style={styles.page}
    >
      <ThemedContainer safeArea>
        <StatusBar barStyle="dark-content" />
        <WebView
          source={{ uri: url }}
          style={styles.page}
          sharedCookiesEnabled
          thirdPartyCookiesEnabled
          onLoadStart={loadStart}
          onLoadEnd={() => {
            setLoading(false);
            // Restores the status bar, which a web page may have changed.
            StatusBar.setBarStyle('dark-content');
          }}
          renderError={(reload) => (
            <View style={styles.cover}>
              <FailedPage
                onRetry={() => {
                  setLoading(true);
                  reload();
                }}
              />
            </View>
          )}
          {...props}
        />
        {loading && (
          <View style={styles.cover}>
            <LoadingScreen />
          </View>
        )}
      </ThemedContainer>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
});
