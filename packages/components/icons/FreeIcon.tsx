export { default as FreeIcon } from '@expo/vector-icons/FontAwesome5';
