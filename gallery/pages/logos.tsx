import { Image, StyleSheet, View } from 'react-native';
import * as kit from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { LevelBadgeSvg } from '../../packages/components/icons/LevelBadgeSvg';
import { LogosRow } from '../../packages/components/web-portals/pieces/LogosRow';
import { Sample } from '../Sample';

export const group = 'Drawings';
export const title = 'Logos and pictures';

const { BicycleIcon, CarIcon, CheckIcon, CrownIcon, MedalIcon, NoConnectionIcon, ToolsIcon } = kit;
const { LessonIcon, LiveIcon, PracticeIcon, PrivateIcon } = kit;

const images = [
  require('../../src/assets/images/login/login-1.jpg'),
  require('../../src/assets/images/login/login-2.jpg'),
  require('../../src/assets/images/login/login-3.jpg'),
  require('../../src/assets/images/login/login-4.jpg'),
  require('../../src/assets/images/login/login-5.jpg'),
  require('../../src/assets/images/icon.png'),
  require('../../packages/lesson-player/assets/confetti.png'),
];

export const Page = () => {
  const { color } = useStyledTheme();
  return (
    <>
      <Sample name="The school's">
        <kit.TalkvaneLogo />
        <kit.TalkvaneJuniorLogo />
        <kit.TalkvaneBusinessLogo />
      </Sample>
      <Sample
        name="On a colored background"
        style={[styles.band, { backgroundColor: color.primary }]}
      >
        <kit.TalkvaneLogoWhite />
        <kit.TalkvaneLogoWhite width={160} height={60} />
        <CheckIcon />
        <CheckIcon width={14} />
        <CheckIcon width={8} />
      </Sample>
      <Sample name="The sister brands' and the maker's">
        <kit.BrisolaLogo />
        <kit.BrisolaBusinessLogo />
        <kit.QuorvikLogo />
        <kit.QuorvikBusinessLogo />
        <kit.VeltranoLogo />
      </Sample>
      <Sample name="Side by side">
        <View style={styles.row}>
          <LogosRow />
        </View>
      </Sample>
      <Sample name="Medals">
        <LevelBadgeSvg />
        <LevelBadgeSvg size={60} />
        <LevelBadgeSvg size={60} blocked />
      </Sample>
      <Sample name="Pictures">
        {[LessonIcon, LiveIcon, PracticeIcon, PrivateIcon].map((Picture, index) => (
          <Picture key={index} fill={color.primary} />
        ))}
        {[BicycleIcon, CarIcon, CrownIcon, MedalIcon].map((Picture, index) => (
          <Picture key={index} fill={color.accent} />
        ))}
        <ToolsIcon />
        <NoConnectionIcon />
        <NoConnectionIcon width={70} height={70} />
      </Sample>
      <Sample name="Log-in, app icon and confetti">
        {images.map((image) => (
          <Image key={image} source={image} style={styles.image} resizeMode="contain" />
        ))}
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  band: { padding: 24, borderRadius: 16 },
  row: { width: '100%', maxWidth: 400 },
  image: { width: 280, height: 168 },
});
