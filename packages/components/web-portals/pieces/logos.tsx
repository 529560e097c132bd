import { logo } from '../../icons/logo';
import { shapes } from './logo-shapes';
import { blue, orange } from '../../icons/talkvane-logos';
import { talkvaneShapes } from '../../icons/talkvane-shapes';

const navy = '#00005C';
const teal = '#00706B';
const sunlight = '#F2A900';
const violet = '#6A3FD0';
const coral = '#F2486B';

export const TalkvaneJuniorLogo = logo('Talkvane Junior', { width: 75, height: 30 }, [
  { d: talkvaneShapes.bubble, fill: orange, y: 4, scale: 0.35 },
  { d: talkvaneShapes.talkvane, fill: blue, x: 25, y: 15.4, scale: 0.385 },
  { d: shapes.junior, fill: orange, x: 25, y: 25.4, scale: 0.3 },
]);

export const TalkvaneBusinessLogo = logo(
  'Talkvane Business',
  { width: 150, height: 58, viewBox: '0 0 150 58' },
  [
    { d: talkvaneShapes.bubble, fill: orange, y: 9, scale: 0.62 },
    { d: talkvaneShapes.talkvane, fill: blue, x: 46, y: 30, scale: 0.803 },
    { d: shapes.business, fill: blue, x: 46.6, y: 48, scale: 0.46 },
  ],
);

export const BrisolaLogo = logo('Brisola', { width: 80, height: 30, viewBox: '0 0 79 30' }, [
  { d: shapes.sun, fill: sunlight, y: 3.4, scale: 0.37 },
  { d: shapes.brisola, fill: teal, x: 27, y: 20.6, scale: 0.532 },
]);

export const BrisolaBusinessLogo = logo(
  'Brisola Business',
  { width: 140, height: 54, viewBox: '0 0 140 54' },
  [
    { d: shapes.sun, fill: sunlight, y: 7.6, scale: 0.6 },
    { d: shapes.brisola, fill: teal, x: 44, y: 28, scale: 0.845 },
    { d: shapes.business, fill: teal, x: 44.6, y: 45.5, scale: 0.44 },
  ],
);

export const QuorvikLogo = logo('Quorvik', { width: 80, height: 30, viewBox: '0 0 80 30' }, [
  { d: shapes.ring, fill: violet, y: 3.4, scale: 0.37 },
  { d: shapes.tail, fill: coral, y: 3.4, scale: 0.37 },
  { d: shapes.quorvik, fill: violet, x: 27, y: 20.6, scale: 0.4625 },
]);

export const QuorvikBusinessLogo = logo(
  'Quorvik Business',
  { width: 105, height: 40, viewBox: '0 0 270 92' },
  [
    { d: shapes.ring, fill: violet, x: 2, y: 13, scale: 1.05 },
    { d: shapes.tail, fill: coral, x: 2, y: 13, scale: 1.05 },
    { d: shapes.quorvik, fill: violet, x: 82, y: 50, scale: 1.62 },
    { d: shapes.business, fill: violet, x: 83, y: 82, scale: 0.9 },
  ],
);

export const VeltranoLogo = logo('Veltrano', { width: 214, height: 35 }, [
  { d: shapes.sailLeft, fill: navy },
  { d: shapes.sailRight, fill: blue },
  { d: shapes.veltrano, fill: navy, x: 42, y: 27, scale: 1.3 },
]);
