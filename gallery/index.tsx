import { useEffect, useState, type ComponentType } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PaperProvider } from 'react-native-paper';
import { loadTexts, serviceUrl } from '@talkvane/platform';
import { ThemeProvider, VtDefaultTheme } from '@talkvane/themes';

/** What a file in `pages` exports; the file's name is its address: `/#buttons`. */
export type GalleryPage = { group: string; title: string; Page: ComponentType };

const files = require.context('./pages', false, /\.tsx$/);
const pages = files
  .keys()
  .map((file: string) => ({
    address: file.replace(/^\.\/|\.tsx$/g, ''),
    ...(files(file) as GalleryPage),
  }))
  .sort((a, b) => `${a.group} ${a.title}`.localeCompare(`${b.group} ${b.title}`));

loadTexts(`${serviceUrl('prod', 'tools')}/v1/nls/\${lng}/messages`, 'en');

const readAddress = () => window.location.hash.slice(1);

/** Shows each widget of the kit with fixed properties. Runs in the browser only. */
export function Gallery() {
  const [address, setAddress] = useState(readAddress);
  useEffect(() => {
    const follow = () => setAddress(readAddress());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  }, []);
  const page = pages.find((p) => p.address === address);

  return (
    <PaperProvider theme={VtDefaultTheme}>
      <ThemeProvider theme={VtDefaultTheme}>
        <ScrollView contentContainerStyle={styles.content}>
          {page ? (
            <>
              <Text style={styles.title} accessibilityRole="header">
                {page.title}
              </Text>
              <page.Page />
            </>
          ) : (
            pages.map((p, index) => (
              <View key={p.address}>
                {p.group !== pages[index - 1]?.group && <Text style={styles.group}>{p.group}</Text>}
                <Pressable
                  accessibilityRole="link"
                  onPress={() => {
                    window.location.hash = p.address;
                  }}
                >
                  <Text style={styles.link}>{p.title}</Text>
                </Pressable>
              </View>
            ))
          )}
        </ScrollView>
      </ThemeProvider>
    </PaperProvider>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 12, width: '100%', maxWidth: 1100, alignSelf: 'center' },
  title: { fontSize: 28, fontWeight: '700' },
  group: { fontSize: 18, fontWeight: '700', marginTop: 24 },
  link: { fontSize: 16, paddingVertical: 6, color: '#1d4ed8' },
});
