declare module 'react-native-web' {
  export const unstable_createElement: (tag: string, props: object) => React.ReactElement;
}
