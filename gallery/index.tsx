import { useEffect, useState, type ComponentType } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import {
  BackButton,
  ComponentsProvider,
  TalkvaneLogo,
  ToastProvider,
  VTText,
} from '@talkvane/components';
import { loadTexts, serviceUrl } from '@talkvane/platform';
import { secondaryFontFamily, styledTheme, useDimension } from '@talkvane/themes';

/**
 * The exports of a file in `pages`. The page's URL contains the file's name: `/#buttons` shows `buttons.tsx`.
 */
type GalleryPage = {
  group: string;
  title: string;
  Page: ComponentType;
  /** Whether the page fills the whole window and hides the gallery's menu. */
  isFullScreen?: boolean;
};
type Entry = GalleryPage & { hash: string };

const files = require.context('./pages', false, /\.tsx$/);
const pages: Entry[] = files
  .keys()
  .map((file: string) => ({
    hash: file.replace(/^\.\/|\.tsx$/g, ''),
    ...(files(file) as GalleryPage),
  }))
  .sort((a, b) => `${a.group} ${a.title}`.localeCompare(`${b.group} ${b.title}`));

loadTexts(`${serviceUrl('prod', 'tools')}/v1/nls/\${lng}/messages`, 'en');

const readHash = () => window.location.hash.slice(1);
const open = (hash: string) => {
  window.location.hash = hash;
};

/**
 * Returns the props that render a `Pressable` as a link. Typed as `object`, because React Native's types have
 * no `href`.
 */
const linkTo = (hash: string): object => ({ role: 'link', href: `#${hash}` });

/** Makes a page focusable. Otherwise, the arrow keys couldn't scroll a page without buttons. */
const focusableProps: object = { tabIndex: 0, role: 'main' };

const Contents = ({ current }: { current?: Entry }) => (
  <ScrollView contentContainerStyle={styles.contents}>
    <TalkvaneLogo accessibilityLabel="Talkvane gallery" />
    {pages.map((page, index) => (
      <View key={page.hash}>
        {page.group !== pages[index - 1]?.group && (
          <VTText fontSize={12} fontType="semiBold" color={color.dark3} style={styles.group}>
            {page.group}
          </VTText>
        )}
        <Pressable
          {...linkTo(page.hash)}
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
  const [hash, setHash] = useState(readHash);
  const { isMediumSize } = useDimension();
  useEffect(() => {
    const onHashChange = () => setHash(readHash());
    window.addEventListener('hashchange', onHashChange);
    return () => window.removeEventListener('hashchange', onHashChange);
  }, []);
  const chosen = pages.find((page) => page.hash === hash);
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
          key={page.hash}
          {...focusableProps}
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

/** Shows the shared components with sample props. Only runs in browsers. */
export const Gallery = () => (
  <ComponentsProvider>
    <ToastProvider>
      <Pages />
    </ToastProvider>
  </ComponentsProvider>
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
