import type { ImageSourcePropType } from 'react-native';

export const images: Record<string, ImageSourcePropType> = {
  guide: require('./live-classes-guide-card.png'),
  meetings: require('./zoom_icon-178x40.png'),
  scene: require('./pt-scene.png'),
  calendar: require('./pt-calendar.png'),
  logo: require('./pt-logo-rectangle-web.png'),
  logoSmall: require('./pt-logo-rectangle-mobile.png'),
  path: require('./pt-logo-path.png'),
  persona: require('./pt-persona.png'),
};
