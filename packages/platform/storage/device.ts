export { default as device } from '@react-native-async-storage/async-storage';
