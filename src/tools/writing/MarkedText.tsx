import { primaryFontFamily, textStyles } from '@talkvane/themes';
import { Platform, StyleSheet } from 'react-native';
import { BodyText, Colors } from '../../ui';
import { fullWidthField } from '../ToolCard';
import type { TextPiece } from './corrections';

export type MarkedTextInputProps = {
  pieces: TextPiece[];
  onChangeText: (text: string) => void;
  placeholder: string;
  accessibilityLabel: string;
};

export const fieldStyles = StyleSheet.create({
  text: {
    ...fullWidthField,
    ...textStyles.body,
    paddingHorizontal: 8,
    paddingVertical: 8,
    textAlignVertical: 'top',
  },
  fill: { flex: 1 },
  mistake: {
    textDecorationLine: 'underline',
    // In browsers, this text is behind the typed text and must have the same width. Bold letters would be
    // wider, so a shadow makes the letters look bold.
    ...(Platform.OS === 'web' ? { textShadow: '0.6px 0 currentColor' } : primaryFontFamily.bold),
  },
});

export const MarkedText = ({ pieces }: { pieces: TextPiece[] }) =>
  pieces.map(({ text, isMistake }, index) =>
    isMistake ? (
      <BodyText key={index} color={Colors.error} style={fieldStyles.mistake}>
        {text}
      </BodyText>
    ) : (
      <BodyText key={index}>{text}</BodyText>
    ),
  );
