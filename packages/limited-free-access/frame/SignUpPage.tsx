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
import { SparePicture } from '@talkvane/components';
import { rgba, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { Circles } from './Circles';

/** As wide as the buttons at the foot of each page. */
export const COLUMN = 380;

type Props = {
  /** White words on the blue part. */
  heading: ReactNode;
  picture: ImageSourcePropType;
  children: ReactNode;
  /** Leads on, at the foot of the page. */
  button?: ReactNode;
};

/** A page of the sign-up: its blue part stands above the form, and beside it on wide windows, as at the log-in. */
export const SignUpPage = ({ heading, picture, children, button }: Props) => {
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
            {isDesktop && <SparePicture source={picture} />}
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
            {!isDesktop && <SparePicture source={picture} />}
            {button}
          </SafeAreaView>
        </LinearGradient>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const CORNER = 60;
const RIGHT = 500;

/** Where the two parts of a page stand on wide windows: as at the log-in. */
export const pageHalves = StyleSheet.create({
  row: { flexDirection: 'row' },
  left: { flexGrow: 1, flexBasis: 0 },
  leftColumn: { flexGrow: 1, maxWidth: 480, alignSelf: 'center' },
  right: { flexGrow: 0, width: RIGHT },
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  page: { flexGrow: 1 },
  header: { borderBottomRightRadius: CORNER, padding: space.l, zIndex: 1 },
  column: { width: '100%', maxWidth: COLUMN, alignSelf: 'center' },
  body: { flexGrow: 1 },
  // Its ground goes on below the round corner.
  afterCorner: { width: RIGHT + CORNER, marginLeft: -CORNER, paddingLeft: CORNER },
  // As wide as the header's column, with the page's gutter within.
  content: { flexGrow: 1, maxWidth: COLUMN + 2 * space.l, padding: space.l, gap: space.m },
  middle: { justifyContent: 'center' },
});
