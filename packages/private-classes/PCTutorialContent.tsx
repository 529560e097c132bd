import { NumberedInstructionsList, VTButton, VTText } from '@talkvane/components';
import { space, pageColumn } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';

/** How private classes work, in three steps. */
export const PCTutorialContent = ({ onButtonPress }: { onButtonPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={styles.content}>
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
      <VTButton type="accent" size="large" onPress={onButtonPress} style={styles.button}>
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
  text: { marginTop: space.l },
  button: { alignSelf: 'center', marginTop: space.l },
});
