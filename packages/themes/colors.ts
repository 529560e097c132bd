/**
 * The colors of the default theme. Text has a contrast of at least 4.5:1 with its background. Only bold
 * labels on the orange `accent` have a contrast of 3:1.
 */
export const lightColors = {
  primary: '#0068E0',
  primaryDark: '#004DAD',
  primaryLight: '#5CA6F7',
  lightPrimary: '#EEF5FF',

  accent: '#F06000',
  /** For orange text on light backgrounds, where `accent` has too little contrast. */
  accentDark: '#A33F00',
  sunnyOrangeLight: '#F06000',
  borderAccent: '#E79AA6',

  secondaryHappyPink: '#C01F56',
  secondaryPacificBlueDark: '#00005C',

  background: '#FFFFFF',
  backgroundGray: '#F4F6FA',
  backgroundGraySecondary: '#F8F9FC',
  backgroundDarkGray: '#C6CEDC',
  backgroundVtBlue10: '#F5F9FF',
  backgroundVtBlue20: '#DDEEFE',
  backgroundVtBlue50: '#99CBFF',
  vtBackgroundLightBlue: '#E8F3FF',

  border: '#D5DCE8',
  /** The border of text fields, checkboxes and the like. */
  frame: '#7B869C',
  white: '#FFFFFF',
  black: '#0B1024',
  transparent: 'transparent',

  text: '#1B2340',
  dark0: '#101735',
  dark1: '#1B2340',
  dark2: '#414A66',
  dark3: '#5B6478',
  light1: '#E9EDF4',

  blueDark: '#00418F',
  blueMediumJr: '#CFE4FF',
  aquaBlue: '#00DBD1',
  aquamarine: '#00706B',
  olive: '#7C8B1F',
  fuxia: '#B0308F',
  yellow: '#FFD43D',

  success: '#0B7F52',
  warning: '#C77700',
  error: '#B3152F',
  danger: '#B3152F',
  disabledGrayedOut: '#E3E7EF',

  facebookBlue: '#1467D3',
  twitterBlue: '#0F6FB3',
  linkedinBlue: '#0A62AB',
};

export type StyledColors = typeof lightColors;

/** For content on the dark brand blue: light text and transparent backgrounds. */
export const blueColors: StyledColors = {
  ...lightColors,
  primary: '#CFE4FF',
  primaryDark: '#99CBFF',
  lightPrimary: 'rgba(255, 255, 255, 0.14)',
  background: '#0B2E73',
  backgroundVtBlue10: 'rgba(255, 255, 255, 0.08)',
  backgroundVtBlue20: 'rgba(255, 255, 255, 0.32)',
  border: 'rgba(255, 255, 255, 0.32)',
  frame: 'rgba(255, 255, 255, 0.64)',
  text: '#FFFFFF',
  dark1: '#FFFFFF',
  dark2: '#E4EDFB',
  dark3: '#C6D6EE',
  light1: 'rgba(255, 255, 255, 0.16)',
};

/** The school's colors for charts and highlights. */
export const vtChartColors = {
  vtBlue: '#0078FF',
  vtBlueDark: '#005DC8',
  vtBlueLight: '#3393FF',
  aquaBlue: '#00DBD1',
  pacificDark: '#00005C',
  aquaBlueDark: '#00C5BC',
  sunnyOrange: '#FF6600',
  sunnyOrangeDark: '#CC5200',
  success: '#01DB8C',
};

/** Returns the color with another opacity. Accepts "#RGB", "#RRGGBB", "rgb(…)" and "rgba(…)". */
export const rgba = (color: string, opacity: number) => {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  const channels = hex
    ? hex
        .match(hex.length === 3 ? /./g : /../g)!
        .map((digits) => parseInt(digits.padStart(2, digits), 16))
    : color.match(/[\d.]+/g)?.slice(0, 3);
  return channels?.length === 3 ? `rgba(${channels.join(', ')}, ${opacity})` : color;
};
