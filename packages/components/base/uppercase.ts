import i18n from 'i18next';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { toUpperCase } from '@talkvane/utils';

/**
 * Uppercases a text on phones, whose `textTransform` ignores the text's language. For example, the capital of
 * "i" is "İ" in Turkish.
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
