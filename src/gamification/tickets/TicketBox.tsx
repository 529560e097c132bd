import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button, Colors, Heading } from '../../ui';

type Props = {
  /** What stands across the upper edge. */
  head?: ReactNode;
  /** The button that stands across the lower edge. */
  action?: { title: string; onPress: () => void };
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** What a ticket has to say, in a frame. */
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

/** The head of a box, where that is a text. */
export const TicketBoxTitle = ({ children }: { children: string }) => (
  <Heading level="subtitle" color={Colors.primaryVtBlueDark} centred>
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
    // The head rises as far as the box's edge lies below its middle.
    marginTop: -33,
    marginBottom: 10,
    paddingHorizontal: 10,
    backgroundColor: Colors.background,
  },
  action: { alignSelf: 'center', marginTop: -22 },
});
