import { BodyText, Heading, IconButton, VTButton, VTModal } from '@talkvane/components';
import { space, useDimension, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

type Props = { visible: boolean; onButtonPress: () => unknown; onClose: () => void };

/** Asks for confirmation before the student switches to another track (series of private classes). */
export const PCEnrollModal = ({ visible, onButtonPress, onClose }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  return (
    <VTModal
      visible={visible}
      showCloseButton={false}
      fullscreenMobile={false}
      accessibilityLabel={t('vtrn.pc.modal.enrollTrack.header')}
      onClose={onClose}
      style={styles.window}
    >
      <View style={[styles.header, { borderColor: color.border }]}>
        <BodyText size="row" style={styles.title}>
          {t('vtrn.pc.modal.enrollTrack.header')}
        </BodyText>
        <IconButton name="times" size={18} color={color.dark1} onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <Heading level="section" centered>
          {t('vtrn.pc.modal.enrollTrack.title')}
        </Heading>
        <BodyText centered>{t('vtrn.pc.modal.enrollTrack.description')}</BodyText>
        <View style={[styles.buttons, !isMobile && styles.beside]}>
          <VTButton type="accent" onPress={onButtonPress}>
            {t('vtrn.pc.modal.enrollTrack.confirm')}
          </VTButton>
          <VTButton mode="text" type="dark0" onPress={onClose}>
            {t('vtrn.pc.modal.enrollTrack.cancel')}
          </VTButton>
        </View>
      </ScrollView>
    </VTModal>
  );
};

const styles = StyleSheet.create({
  window: { maxWidth: 600 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    borderBottomWidth: 1,
  },
  title: { flex: 1 },
  body: { padding: space.l, gap: space.m },
  buttons: { gap: space.s },
  beside: { flexDirection: 'row-reverse', justifyContent: 'center' },
});
