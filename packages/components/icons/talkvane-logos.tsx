import { logo } from './logo';
import { talkvaneShapes } from './talkvane-shapes';

export const blue = '#0068E0';
export const orange = '#FF6600';
const white = '#FFFFFF';

export const TalkvaneLogo = logo('Talkvane', { width: 120, height: 46 }, [
  { d: talkvaneShapes.bubble, fill: orange, y: 7.2, scale: 0.5 },
  { d: talkvaneShapes.talkvane, fill: blue, x: 36, y: 30.4, scale: 0.647 },
]);

export const TalkvaneLogoWhite = logo(
  'Talkvane',
  { width: 201, height: 76, viewBox: '0 0 201 76' },
  [
    { d: talkvaneShapes.bubble, fill: white, y: 11.6, scale: 0.84 },
    { d: talkvaneShapes.talkvane, fill: white, x: 60.5, y: 50.4, scale: 1.083 },
  ],
);
