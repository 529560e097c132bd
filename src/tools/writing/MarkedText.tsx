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
    // Browsers show this text behind the typed text, and both must align. Bold letters would be wider, so a
    // shadow imitates them.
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
