export { G, Path, Svg } from 'react-native-svg';
