import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button, Colors, Heading } from '../../ui';

type Props = {
  /** Content that overlaps the upper edge of the box. */
  head?: ReactNode;
  /** A button that overlaps the lower edge of the box. */
  action?: { title: string; onPress: () => void };
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A framed message inside a ticket. */
export const TicketBox = ({ head, action, children, style }: Props) => (
  <View style={[styles.space, style]}>
    <View style={styles.box}>
      {!!head && <View style={styles.head}>{head}</View>}
      {children}
    </View>
    {!!action && (
      <Button
        rounded
        color={Colors.secondary}
        size={16}
        containerStyle={styles.action}
        onPress={action.onPress}
      >
        {action.title}
      </Button>
    )}
  </View>
);

/** A text for the `head` of a `TicketBox`. */
export const TicketBoxTitle = ({ children }: { children: string }) => (
  <Heading level="subtitle" color={Colors.primaryVtBlueDark} centered>
    {children}
  </Heading>
);

const styles = StyleSheet.create({
  space: { marginVertical: 15 },
  box: {
    paddingHorizontal: 15,
    paddingVertical: 20,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.borderAlternative,
    backgroundColor: Colors.background,
  },
  head: {
    alignSelf: 'center',
    // Moves the content up, so that its middle is on the upper edge of the box.
    marginTop: -33,
    marginBottom: 10,
    paddingHorizontal: 10,
    backgroundColor: Colors.background,
  },
  action: { alignSelf: 'center', marginTop: -22 },
});
