import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { space, useStyledTheme } from '@talkvane/themes';
import { BodyText } from '../base/BodyText';
import { Heading } from '../base/Heading';
import { PillButton } from '../base/PillButton';

type EmptyStateProps = {
  image?: ReactNode;
  title: string;
  text?: string;
  actionTitle?: string;
  onAction?: () => unknown;
  children?: ReactNode;
};

/** Shown instead of an empty list. Says what to do next. */
export const EmptyState = ({
  image,
  title,
  text,
  actionTitle,
  onAction,
  children,
}: EmptyStateProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.column}>
      {image}
      <Heading level="section" centered>
        {title}
      </Heading>
      {!!text && (
        <BodyText color={color.dark2} centered>
          {text}
        </BodyText>
      )}
      {!!actionTitle && !!onAction && (
        <PillButton kind="outlined" title={actionTitle} onPress={onAction} style={styles.action} />
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: 360,
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.xl,
    paddingHorizontal: space.m,
  },
  action: { marginTop: space.s },
});
