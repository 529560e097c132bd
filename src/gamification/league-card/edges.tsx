import { useId } from 'react';
import Svg, { Defs, Path, Pattern, Rect } from 'react-native-svg';

/** Width of the perforated strip at a ticket's side. */
export const EDGE_WIDTH = 13;

const LINE = '#ddd';
const BLUE = '#0080ff';

/** The holes along a ticket's side, repeated over its full height. */
export const LeagueCardEdge = ({ blue = false }: { blue?: boolean }) => {
  // Generates an id, because pattern ids must be unique in the whole page.
  const id = useId().replace(/\W/g, '');
  return (
    <Svg width={EDGE_WIDTH} height="100%">
      <Defs>
        <Pattern id={id} patternUnits="userSpaceOnUse" width={EDGE_WIDTH} height={16}>
          <Path d="M0 0H13V16H0V11.5A4 4 0 0 0 0 3.5z" fill={blue ? BLUE : '#FFF'} />
          <Path d="M.5 0V3.5A4 4 0 0 1 .5 11.5V16" fill="none" stroke={LINE} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
};

export const LeagueCardHeaderCorner = () => (
  <Svg width={EDGE_WIDTH} height={15}>
    <Path d="M11.5 0H13V15H0V11.5A11.5 11.5 0 0 0 11.5 0z" fill={BLUE} />
    <Path d="M.5 11.5V15" stroke={LINE} />
  </Svg>
);

export const LeagueCardFooterBlueCorner = () => (
  <Svg width={EDGE_WIDTH} height={13}>
    <Path d="M11.5 13H13V0H0V1.5A11.5 11.5 0 0 1 11.5 13z" fill={BLUE} />
    <Path d="M.5 0V1.5" stroke={LINE} />
  </Svg>
);

export const LeagueCardFooterCorner = () => (
  <Svg width={EDGE_WIDTH} height={19}>
    <Path d="M0 0H13V19A14 14 0 0 0 0 5z" fill="#fff" />
    <Path d="M.5 0V5A14 14 0 0 1 12.5 18.5" fill="none" stroke="#d8d8d8" />
    <Path d="M13 15V19H12z" fill={BLUE} />
  </Svg>
);
