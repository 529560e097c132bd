import { space } from '@talkvane/themes';
import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { PageContent } from '@talkvane/components';
import { ActionButton } from '../ActionButton';
import { TypingPage } from './TypingPage';
import { besidePicture, useSheet } from '../look/sheet';

type Props = {
  /** Says beside the form what it is about. */
  picture: ImageSourcePropType;
  /** A long form leaves it out on phones. */
  isLong?: boolean;
  children: ReactNode;
};

/** A form: one sheet on wide windows, a page on phones. */
export const FormPage = ({ picture, isLong = false, children }: Props) => {
  const { isSheet, ground, sheet } = useSheet();
  return (
    <TypingPage style={ground}>
      <PageContent contentContainerStyle={styles.page}>
        <View style={isSheet && [sheet, besidePicture.sheet, styles.sheet]}>
          {(isSheet || !isLong) && (
            <View aria-hidden style={[besidePicture.side, isSheet ? styles.side : styles.band]}>
              <View style={styles.frame}>
                <Image source={picture} resizeMode="contain" style={styles.picture} />
              </View>
            </View>
          )}
          <View style={isSheet && besidePicture.content}>{children}</View>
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
  sheet: { marginTop: space.m },
  side: { width: 250 },
  band: {
    margin: -space.m,
    marginBottom: space.l,
    padding: space.s,
    alignItems: 'center',
  },
  frame: { width: '100%', maxWidth: 210, aspectRatio: 4 / 3 },
  picture: { width: '100%', height: '100%' },
  end: { paddingHorizontal: 0, marginBottom: space.s },
  button: { maxWidth: '100%' },
});
