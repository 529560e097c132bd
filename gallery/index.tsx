import { useEffect, useState, type ComponentType } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import {
  BackButton,
  TalkvaneLogo,
  ToastProvider,
  ToolkitProvider,
  VTText,
} from '@talkvane/components';
import { loadTexts, serviceUrl } from '@talkvane/platform';
import { secondaryFontFamily, styledTheme, useDimension } from '@talkvane/themes';

/** What a file in `pages` exports; the file's name is its address: `/#buttons`. */
type GalleryPage = {
  group: string;
  title: string;
  Page: ComponentType;
  /** Has the window to itself, as in the app; the browser leads back. */
  isFullScreen?: boolean;
};
type Entry = GalleryPage & { address: string };

const files = require.context('./pages', false, /\.tsx$/);
const pages: Entry[] = files
  .keys()
  .map((file: string) => ({
    address: file.replace(/^\.\/|\.tsx$/g, ''),
    ...(files(file) as GalleryPage),
  }))
  .sort((a, b) => `${a.group} ${a.title}`.localeCompare(`${b.group} ${b.title}`));

loadTexts(`${serviceUrl('prod', 'tools')}/v1/nls/\${lng}/messages`, 'en');

const readAddress = () => window.location.hash.slice(1);
const open = (address: string) => {
  window.location.hash = address;
};

/** A true link, which the keyboard and the browser's own menu know; the toolkit's types don't. */
const linkTo = (address: string): object => ({ role: 'link', href: `#${address}` });

/** Pages without buttons are scrolled by the arrow keys. */
const readByKeys: object = { tabIndex: 0, role: 'main' };

const Contents = ({ current }: { current?: Entry }) => (
  <ScrollView contentContainerStyle={styles.contents}>
    <TalkvaneLogo accessibilityLabel="Talkvane gallery" />
    {pages.map((page, index) => (
      <View key={page.address}>
        {page.group !== pages[index - 1]?.group && (
          <VTText fontSize={12} fontType="semiBold" color={color.dark3} style={styles.group}>
            {page.group}
          </VTText>
        )}
        <Pressable
          {...linkTo(page.address)}
          aria-current={page === current ? 'page' : undefined}
          style={[styles.entry, page === current && styles.currentEntry]}
        >
          <VTText
            fontType={page === current ? 'semiBold' : 'regular'}
            color={page === current ? color.primary : color.dark1}
          >
            {page.title}
          </VTText>
        </Pressable>
      </View>
    ))}
  </ScrollView>
);

const Pages = () => {
  const [address, setAddress] = useState(readAddress);
  const { isMediumSize } = useDimension();
  useEffect(() => {
    const follow = () => setAddress(readAddress());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  }, []);
  const chosen = pages.find((page) => page.address === address);
  const page = chosen ?? (isMediumSize ? undefined : pages[0]);

  if (page?.isFullScreen) {
    return (
      <View role="main" style={styles.main}>
        <View role="heading" aria-level={1} aria-label={page.title} />
        <page.Page />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      {(!isMediumSize || !page) && (
        <View
          role="navigation"
          aria-label="Gallery"
          style={isMediumSize ? styles.main : styles.side}
        >
          <Contents current={page} />
        </View>
      )}
      {page && (
        <ScrollView
          key={page.address}
          {...readByKeys}
          style={styles.main}
          contentContainerStyle={[styles.page, isMediumSize && styles.narrowPage]}
        >
          {isMediumSize && <BackButton size={16} text="Gallery" onPress={() => open('')} />}
          <VTText
            accessibilityRole="header"
            aria-level={1}
            fontFamily={secondaryFontFamily}
            fontType="bold"
            fontSize={isMediumSize ? 24 : 32}
            style={styles.title}
          >
            {page.title}
          </VTText>
          <page.Page />
        </ScrollView>
      )}
    </View>
  );
};

/** Shows each widget of the kit with fixed properties. Runs in the browser only. */
export const Gallery = () => (
  <ToolkitProvider>
    <ToastProvider>
      <Pages />
    </ToastProvider>
  </ToolkitProvider>
);

const { color } = styledTheme;
const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: color.background },
  side: {
    width: 280,
    borderRightWidth: 1,
    borderRightColor: color.light1,
    backgroundColor: color.backgroundGraySecondary,
  },
  main: { flex: 1 },
  contents: { padding: 20 },
  group: { marginTop: 24, marginBottom: 4, paddingHorizontal: 12 },
  entry: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 8 },
  currentEntry: { backgroundColor: color.backgroundVtBlue20 },
  page: { width: '100%', maxWidth: 1080, padding: 48 },
  narrowPage: { padding: 20 },
  title: { marginTop: 8, marginBottom: 24 },
});
