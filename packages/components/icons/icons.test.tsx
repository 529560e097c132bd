import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { render, screen, waitFor } from '@testing-library/react-native';
import { glyphMap } from './glyphs';
import { Icon, type IconProps } from './Icon';
import { FontAwesomePro } from './icon-sets';

const bytes = (file: string) => readFileSync(join(__dirname, 'fonts', file));

/** Returns the characters that a font file contains, according to its `cmap` table. */
const characters = (font: Buffer) => {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, i) => 12 + 16 * i);
  const entry = tables.find((at) => font.toString('latin1', at, at + 4) === 'cmap')!;
  const cmap = font.readUInt32BE(entry + 8);
  const found = new Set<number>();
  for (let i = 0; i < font.readUInt16BE(cmap + 2); i++) {
    const at = cmap + font.readUInt32BE(cmap + 8 + 8 * i);
    if (font.readUInt16BE(at) !== 4) continue;
    const segments = font.readUInt16BE(at + 6) / 2;
    for (let s = 0; s < segments; s++) {
      const end = font.readUInt16BE(at + 14 + 2 * s);
      const start = font.readUInt16BE(at + 16 + 2 * segments + 2 * s);
      for (let code = start; code <= end && code < 0xffff; code++) found.add(code);
    }
  }
  return found;
};

test.each(['Light-300', 'Regular-400', 'Solid-900'])('the %s font has every glyph', (weight) => {
  const drawn = characters(bytes(`Font-Awesome-5-Pro-${weight}.ttf`));
  expect(Object.entries(glyphMap).filter(([, code]) => !drawn.has(code))).toEqual([]);
});

test.each<[IconProps, string, string]>([
  [{ name: 'lock' }, 'Font Awesome 5 Pro', '\uf023'],
  [{ name: 'lock', type: 'solid' }, 'Font Awesome 5 Pro Solid', '\uf023'],
  [{ name: 'chevron-left', type: 'light' }, 'Font Awesome 5 Pro Light', '\uf053'],
  [{ name: 'facebook-f', type: 'brand' }, 'FontAwesome5Free-Brand', '\uf39e'],
])('the icon with %j uses the right font and character', async (props, fontFamily, character) => {
  render(<Icon {...props} />);
  await waitFor(() =>
    expect(screen.getByText(character, { includeHiddenElements: true })).toHaveStyle({
      fontFamily,
    }),
  );
});

test('screen readers skip an icon without a label', async () => {
  render(
    <>
      <FontAwesomePro name="lock" />
      <FontAwesomePro name="check" accessibilityLabel="Done" />
    </>,
  );
  await screen.findByLabelText('Done');
  expect(screen.queryByText('\uf023')).toBeNull();
});
