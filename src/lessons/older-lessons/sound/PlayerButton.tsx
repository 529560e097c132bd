import { Loading } from '@talkvane/components';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, FontAwesomeProSolid, useColors } from '../../../ui';

type Props = { loaded: boolean; error: boolean; playing: boolean; toggle: () => void };

export const PlayerButton = ({ loaded, error, playing, toggle }: Props) => {
  const { t } = useTranslation();
  const { primary, onBackground } = useColors();
  if (error) return <BodyText size="small">Error</BodyText>;
  if (!loaded) {
    return (
      <View style={styles.button}>
        <Loading size="small" color={primary} />
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      accessibilityLabel={playing ? t('lp.audio.pause') : t('lp.audio.play')}
      onPress={toggle}
      style={styles.button}
    >
      <FontAwesomeProSolid name={playing ? 'pause' : 'play'} size={15} color={onBackground} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
