import { LinearGradient } from '@talkvane/platform';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { space } from '@talkvane/themes';
import { BodyText, useColors } from '../../ui';

/** An icon of a teacher in front of a board. */
const LiveClassUnavailableIcon = () => {
  const { primary } = useColors();
  return (
    <Svg width={65} height={64} viewBox="0 0 65 64" aria-hidden>
      <Circle cx="32.5" cy="32" r="32" fill={primary} opacity={0.1} />
      <Rect
        x="20"
        y="17"
        width="30"
        height="20"
        rx="3"
        fill="none"
        stroke={primary}
        strokeWidth="3"
      />
      <Path d="M28 24h14M28 30h9" stroke={primary} strokeWidth="3" strokeLinecap="round" />
      <Circle cx="22" cy="33" r="6" fill={primary} />
      <Path d="M11 50c0-7 4-10 11-10s11 3 11 10z" fill={primary} />
    </Svg>
  );
};

export const LiveClassUnavailable = () => {
  const { t } = useTranslation();
  const { onBackgroundAlt, lightBackground, background } = useColors();
  return (
    <LinearGradient colors={[lightBackground, background]} style={styles.panel}>
      <LiveClassUnavailableIcon />
      <BodyText size="row" color={onBackgroundAlt}>
        {t('studybundle.liveClasses.hello')}
      </BodyText>
      <BodyText color={onBackgroundAlt} centered>
        {t('studybundle.liveClasses.classNotAvailable')}
      </BodyText>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 16,
    marginBottom: space.l,
    padding: space.l,
    gap: space.xs,
    borderRadius: 16,
    alignItems: 'center',
  },
});
