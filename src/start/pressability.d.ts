declare module 'react-native/Libraries/Pressability/Pressability' {
  import type { GestureResponderEvent } from 'react-native';

  export type PressHandlers = {
    onStartShouldSetResponder: (event: GestureResponderEvent) => boolean;
    onResponderRelease: (event: GestureResponderEvent) => void;
  };
  /** What a `Pressable`, and all else that is pressed, knows of fingers. */
  export default class Pressability {
    getEventHandlers(): PressHandlers;
    /** When it is gone. */
    reset(): void;
  }
}
