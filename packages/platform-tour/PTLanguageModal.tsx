import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import {
  InterText,
  ToggleButton,
  ToggleButtonGroup,
  VTButton,
  VTModal,
} from '@talkvane/components';
import { LANGUAGE_DICT, PLATFORM_TOUR_VALID_LANGUAGES } from '@talkvane/shared-types';
import { useStyledTheme } from '@talkvane/themes';

type Props = {
  visible: boolean;
  onClose: () => void;
  onLanguageSelected: (code: string) => void;
};

export const PTLanguageModal = ({ visible, onClose, onLanguageSelected }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [picked, setPicked] = useState<string>();
  const title = t('platform_tour.modal.title');
  return (
    <VTModal
      visible={visible}
      fullscreenMobile={false}
      accessibilityLabel={title}
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <InterText fontSize={20} color={color.primary} textAlign="center">
          {title}
        </InterText>
        <ToggleButtonGroup<string>
          accessibilityLabel={title}
          value={picked}
          onChange={([code]) => setPicked(code)}
          style={styles.languages}
        >
          {PLATFORM_TOUR_VALID_LANGUAGES.map((code) => (
            <ToggleButton
              key={code}
              value={code}
              label={LANGUAGE_DICT[code]}
              sparseRight
              containerStyle={styles.language}
            />
          ))}
        </ToggleButtonGroup>
        <VTButton
          type="accent"
          size="huge"
          compact
          disabled={!picked}
          onPress={() => picked && onLanguageSelected(picked)}
        >
          {t('button.continue')}
        </VTButton>
      </ScrollView>
    </VTModal>
  );
};

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    alignItems: 'center',
    paddingTop: 44,
    paddingBottom: 32,
    paddingHorizontal: 24,
  },
  languages: { width: '100%', gap: 8, marginTop: 24, marginBottom: 32 },
  language: {
    width: '100%',
    minHeight: 44,
    alignItems: 'center',
    paddingRight: 12,
    // The check mark on the right takes as much space, so that the language's name is centered.
    paddingLeft: 38,
  },
});
