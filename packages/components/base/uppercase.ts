import i18n from 'i18next';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { toUpperCase } from '@talkvane/utils';

/**
 * Uppercases a text in JavaScript on phones, because "i" has a different capital in Turkish. Only browsers
 * consider the text's language in `textTransform`: iOS ignores it, and Android uses the device's.
 */
export const applyUppercase = (
  text: ReactNode,
  style: StyleProp<TextStyle>,
  language = i18n.language,
) =>
  !isWebPlatform &&
  typeof text === 'string' &&
  text.includes('i') &&
  StyleSheet.flatten(style)?.textTransform === 'uppercase'
    ? toUpperCase(text, language)
    : text;
