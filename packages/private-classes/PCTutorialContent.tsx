import { NumberedInstructionsList, VTButton, VTText } from '@talkvane/components';
import { corner, pageColumn, space, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { IMAGE_ASPECT_RATIO } from './banner-frame';

/** How private classes work, in three steps. */
export const PCTutorialContent = ({ onButtonPress }: { onButtonPress: () => void }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View aria-hidden style={[styles.ground, { backgroundColor: color.blueMediumJr }]}>
        <Image source={require('./assets/pc-image.png')} style={styles.picture} />
      </View>
      <NumberedInstructionsList
        titles={[
          t('vtrn.pc.modal.instructions.title1'),
          t('vtrn.pc.modal.instructions.title2'),
          t('vtrn.pc.modal.instructions.title3'),
        ]}
        descriptions={[
          t('vtrn.pc.modal.instructions.description1'),
          t('vtrn.pc.modal.instructions.description2'),
          t('vtrn.pc.modal.instructions.description3'),
        ]}
      />
      <VTText fontSize={16} textAlign="center" style={styles.text}>
        {t('vtrn.pc.modal.instructions.text')}
      </VTText>
      <VTButton type="accent" size="huge" onPress={onButtonPress} style={styles.button}>
        {t('vtrn.pc.modal.instructions.button')}
      </VTButton>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    ...pageColumn,
    padding: space.l,
  },
  ground: { alignItems: 'center', marginBottom: space.l, borderRadius: corner.card },
  picture: { width: 220, height: 220 / IMAGE_ASPECT_RATIO },
  text: { marginTop: space.l },
  button: { alignSelf: 'center', marginTop: space.l },
});
