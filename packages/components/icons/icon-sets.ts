import createIconSet from '@expo/vector-icons/createIconSet';
import { glyphs } from './glyphs';

const font = require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Solid.ttf');

export const FontAwesomePro = createIconSet(glyphs, 'Font Awesome 5 Pro', font);
export const FontAwesomeProSolid = createIconSet(glyphs, 'Font Awesome 5 Pro Solid', font);
export const FontAwesomeProLight = createIconSet(glyphs, 'Font Awesome 5 Pro Light', font);
