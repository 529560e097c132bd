import { LinearGradient } from '@talkvane/platform';
import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FillerImage } from '@talkvane/components';
import { rgba, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { Circles } from './Circles';

/** The width of the text column, and of the button at the bottom of each page. */
export const COLUMN_WIDTH = 380;

type Props = {
  /** White text on the page's blue part. */
  heading: ReactNode;
  image: ImageSourcePropType;
  children: ReactNode;
  /** The button to the next page, at the bottom. */
  button?: ReactNode;
};

/** A sign-up page. Its blue part is above the form, or beside it in wide windows, as on the log-in page. */
export const SignUpPage = ({ heading, image, children, button }: Props) => {
  const { color } = useStyledTheme();
  const { isDesktop } = useDimension();
  return (
    <KeyboardAvoidingView style={styles.screen} behavior="padding">
      <ScrollView
        contentContainerStyle={[styles.page, isDesktop && pageHalves.row]}
        keyboardShouldPersistTaps="handled"
      >
        <View
          style={[
            styles.header,
            isDesktop && pageHalves.left,
            {
              backgroundColor: color.primary,
              boxShadow: `0 6px 16px ${rgba(color.primary, 0.25)}`,
            },
          ]}
        >
          <Circles corner="right" />
          <SafeAreaView
            edges={isDesktop ? ['top', 'left', 'bottom'] : ['top', 'left', 'right']}
            style={[styles.column, isDesktop && pageHalves.leftColumn]}
          >
            {heading}
            {isDesktop && <FillerImage source={image} />}
          </SafeAreaView>
        </View>
        <LinearGradient
          colors={[rgba(color.white, 0.1), color.white, color.backgroundVtBlue10]}
          style={[styles.body, isDesktop && [pageHalves.right, styles.afterCorner]]}
        >
          <SafeAreaView
            edges={['bottom', 'left', 'right']}
            style={[styles.column, styles.content, isDesktop && styles.middle]}
          >
            {children}
            {!isDesktop && <FillerImage source={image} />}
            {button}
          </SafeAreaView>
        </LinearGradient>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const CORNER = 60;
const RIGHT_WIDTH = 500;

/** Styles for wide windows, where a page has two parts side by side, as on the log-in page. */
export const pageHalves = StyleSheet.create({
  row: { flexDirection: 'row' },
  left: { flexGrow: 1, flexBasis: 0 },
  leftColumn: { flexGrow: 1, maxWidth: 480, alignSelf: 'center' },
  right: { flexGrow: 0, width: RIGHT_WIDTH },
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  page: { flexGrow: 1 },
  header: { borderBottomRightRadius: CORNER, padding: space.l, zIndex: 1 },
  column: { width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' },
  body: { flexGrow: 1 },
  // Extends the form's background under the header, so that it is visible behind the header's round corner.
  afterCorner: { width: RIGHT_WIDTH + CORNER, marginLeft: -CORNER, paddingLeft: CORNER },
  // Adds the padding to the maximum width. Otherwise, the form would be narrower than the text in the header.
  content: { flexGrow: 1, maxWidth: COLUMN_WIDTH + 2 * space.l, padding: space.l, gap: space.m },
  middle: { justifyContent: 'center' },
});
