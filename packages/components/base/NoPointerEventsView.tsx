import { View, type ViewProps } from 'react-native';

/** A view that lets touches through to the content behind it. */
export const NoPointerEventsView = (props: ViewProps) => <View pointerEvents="none" {...props} />;

export default NoPointerEventsView;
