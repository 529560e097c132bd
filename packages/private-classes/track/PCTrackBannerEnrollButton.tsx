import { Icon, Loading, VTButton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { EnrollButtonState, nextButtonState } from './enroll-button-state';

const SUCCESS_MS = 1000;

type Props = { onPress: () => unknown; isLoading: boolean; enrolled: boolean; isSettled?: boolean };

export const PCTrackBannerEnrollButton = ({
  onPress,
  isLoading,
  enrolled,
  isSettled = false,
}: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [state, setState] = useState<EnrollButtonState>(
    enrolled ? EnrollButtonState.Enrolled : EnrollButtonState.Awaiting,
  );
  const next = nextButtonState(state, { isLoading, enrolled, isSettled });
  if (next !== state) setState(next);

  useEffect(() => {
    if (state !== EnrollButtonState.Success) return;
    const timer = setTimeout(() => setState(EnrollButtonState.Enrolled), SUCCESS_MS);
    return () => clearTimeout(timer);
  }, [state]);

  const label = t(enrolled ? 'vtrn.pc.buttons.continueClass' : 'vtrn.pc.buttons.enroll');
  const isBusy = state === EnrollButtonState.Loading;
  return (
    <VTButton
      type="accent"
      accessibilityLabel={label}
      aria-busy={isBusy}
      // Ignores presses while an icon is shown. Otherwise, a second press could send another request, or open
      // the home.
      onPress={() => !isBusy && state !== EnrollButtonState.Success && onPress()}
      style={styles.button}
    >
      {isBusy ? (
        <Loading size={18} color={color.white} />
      ) : state === EnrollButtonState.Success ? (
        <Icon name="check" size={18} color={color.white} />
      ) : (
        label
      )}
    </VTButton>
  );
};

const styles = StyleSheet.create({ button: { minWidth: 160 } });
