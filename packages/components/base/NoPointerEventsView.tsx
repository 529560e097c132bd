import { View, type ViewProps } from 'react-native';

/** Touches reach what lies beneath. */
export const NoPointerEventsView = (props: ViewProps) => <View pointerEvents="none" {...props} />;

export default NoPointerEventsView;
