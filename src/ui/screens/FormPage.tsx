import {
  corner,
  isWebPlatform,
  shadow,
  space,
  useDimension,
  useStyledTheme,
} from '@talkvane/themes';
import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { PageContent } from '@talkvane/components';
import { ActionButton } from '../ActionButton';
import { TypingPage } from './TypingPage';

type Props = {
  /** Says beside the form what it is about. */
  picture: ImageSourcePropType;
  /** A long form leaves it out on phones. */
  isLong?: boolean;
  children: ReactNode;
};

/** A form: one sheet on wide windows, a page on phones. */
export const FormPage = ({ picture, isLong = false, children }: Props) => {
  const { isLargeScreen } = useDimension();
  const { color } = useStyledTheme();
  const isSheet = isLargeScreen && isWebPlatform;
  return (
    <TypingPage style={isSheet && { backgroundColor: color.lightPrimary }}>
      <PageContent contentContainerStyle={styles.page}>
        <View style={isSheet && styles.sheet}>
          {(isSheet || !isLong) && (
            <View
              aria-hidden
              style={[isSheet ? styles.side : styles.band, { backgroundColor: color.blueMediumJr }]}
            >
              <View style={styles.frame}>
                <Image source={picture} resizeMode="contain" style={styles.picture} />
              </View>
            </View>
          )}
          <View style={isSheet && styles.form}>{children}</View>
        </View>
      </PageContent>
    </TypingPage>
  );
};

/** Ends the form on the edges of its fields. */
export const FormButton = (props: ComponentProps<typeof ActionButton>) => (
  <ActionButton {...props} containerStyle={styles.end} style={styles.button} />
);

const styles = StyleSheet.create({
  page: { paddingBottom: space.xl },
  sheet: {
    flexDirection: 'row',
    marginTop: space.m,
    borderRadius: corner.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
  side: { width: 250, padding: space.l, justifyContent: 'center' },
  band: {
    margin: -space.m,
    marginBottom: space.l,
    padding: space.s,
    alignItems: 'center',
  },
  frame: { width: '100%', maxWidth: 210, aspectRatio: 4 / 3 },
  picture: { width: '100%', height: '100%' },
  form: { flex: 1, padding: space.xl },
  end: { paddingHorizontal: 0, marginBottom: space.s },
  button: { maxWidth: '100%' },
});
