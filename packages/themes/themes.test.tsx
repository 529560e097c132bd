import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { MD2DarkTheme, MD2LightTheme } from 'react-native-paper';
import {
  blueTheme,
  css,
  flex,
  rgba,
  styled,
  styledTheme,
  ThemeProvider,
  useStyledTheme,
  VtBlueTheme,
  VtDarkTheme,
  VtDefaultTheme,
  type FlexToken,
} from '.';

test.each<[FlexToken[], object]>([
  [['flex-1.25'], { flex: 1.25 }],
  [['flex-row-reverse', 'flex-wrap'], { flexDirection: 'row-reverse', flexWrap: 'wrap' }],
  [['flex-grow-1', 'flex-shrink-1'], { flexGrow: 1, flexShrink: 1 }],
  [['align-items-start', 'align-self-end'], { alignItems: 'flex-start', alignSelf: 'flex-end' }],
  [
    ['align-content-center', 'justify-content-between'],
    { alignContent: 'center', justifyContent: 'space-between' },
  ],
  [['flex-row', 'flex-column'], { flexDirection: 'column' }],
  [[], {}],
])('flex(%j) returns %j', (tokens, style) => expect(flex(...tokens)).toEqual(style));

test.each([
  ['#0068E0', 0.5, 'rgba(0, 104, 224, 0.5)'],
  ['#f00', 1, 'rgba(255, 0, 0, 1)'],
  ['rgba(1, 2, 3, 0.4)', 0.1, 'rgba(1, 2, 3, 0.1)'],
])('rgba(%s, %s) is %s', (color, opacity, result) => expect(rgba(color, opacity)).toBe(result));

test.each([
  [VtDefaultTheme, MD2LightTheme],
  [VtBlueTheme, MD2LightTheme],
  [VtDarkTheme, MD2DarkTheme],
])('the app’s themes define everything that React Native Paper’s own themes do', (ours, own) => {
  expect({ ...own, ...ours }).toEqual(ours);
  expect({ ...own.colors, ...ours.colors }).toEqual(ours.colors);
});

test('a styled component uses the nearest theme, and the caller can override its style', () => {
  const framed = css`
    border: 2px solid ${({ theme }) => theme.color.primary};
  `;
  const Label = styled(Text).attrs<{ $wide?: boolean }>({ numberOfLines: 2 })`
    color: ${({ theme }) => theme.color.dark1};
    padding: 4px ${({ $wide }) => ($wide ? 20 : 8)}px;
    ${framed}
  `;
  const ColorName = () => <Text>{useStyledTheme().color.dark1}</Text>;
  render(
    <ThemeProvider theme={VtDefaultTheme}>
      <Label $wide style={{ paddingTop: 0 }}>
        light
      </Label>
      <ThemeProvider theme={VtBlueTheme} styledTheme={blueTheme}>
        <Label>blue</Label>
        <ColorName />
      </ThemeProvider>
    </ThemeProvider>,
  );
  const light = screen.getByText('light');
  expect(light).toHaveProp('numberOfLines', 2);
  expect(StyleSheet.flatten(light.props.style)).toMatchObject({
    color: styledTheme.color.dark1,
    paddingTop: 0,
    paddingRight: 20,
    borderColor: styledTheme.color.primary,
  });
  expect(screen.getByText('blue')).toHaveStyle({ color: blueTheme.color.dark1, paddingRight: 8 });
  expect(screen.getByText(blueTheme.color.dark1)).toBeOnTheScreen();
});
