import { NumberedInstructionsList, VTButton, VTText } from '@talkvane/components';
import { pageColumn, radii, shadow, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { IMAGE_ASPECT_RATIO } from './banner-frame';

type Props = {
  isInDialog?: boolean;
  onButtonPress: () => void;
};

/** Explains private classes in three steps, with an image beside them in wide windows. */
export const PCTutorialContent = ({ isInDialog = false, onButtonPress }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  return (
    <ScrollView
      style={[!isMobile && { backgroundColor: color.lightPrimary }, isInDialog && styles.dialog]}
      contentContainerStyle={[styles.content, !isMobile && !isInDialog && styles.room]}
    >
      <View style={[!isMobile && styles.sheet, isInDialog && styles.page]}>
        {!isMobile && (
          <View aria-hidden style={[styles.side, { backgroundColor: color.blueMediumJr }]}>
            <View style={styles.shine} />
            <Image source={require('./assets/pc-image.png')} style={styles.image} />
          </View>
        )}
        <View style={isMobile ? styles.steps : styles.beside}>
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
          <VTButton type="accent" onPress={onButtonPress} style={styles.button}>
            {t('vtrn.pc.modal.instructions.button')}
          </VTButton>
        </View>
      </View>
    </ScrollView>
  );
};

const IMAGE_WIDTH = 260;

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  dialog: { borderRadius: radii.card },
  room: { padding: space.l },
  page: { flexGrow: 1 },
  sheet: {
    ...pageColumn,
    maxWidth: 860,
    flexDirection: 'row',
    borderRadius: radii.sheet,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
  side: { width: '42%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  shine: {
    position: 'absolute',
    width: 300,
    height: 300,
    borderRadius: 150,
    backgroundColor: 'white',
    opacity: 0.45,
  },
  image: { width: IMAGE_WIDTH, height: IMAGE_WIDTH / IMAGE_ASPECT_RATIO },
  steps: { padding: space.l },
  beside: { flexShrink: 1, flexGrow: 1, justifyContent: 'center', padding: space.xl },
  text: { marginTop: space.l },
  button: { alignSelf: 'center', marginTop: space.l },
});
