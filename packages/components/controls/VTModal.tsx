import { useContext, useEffect, type ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isWebPlatform, rgba, useDimension, useStyledTheme } from '@talkvane/themes';
import { InterText } from '../pieces/InterText';
import { Icon } from '../icons/Icon';
import { ToastBoundary } from '../toasts/toast-host-context';
import { BaseModal } from '../modals/BaseModal';

const AUTO_DISMISS_MS = 3000;

export type VTModalProps = {
  visible?: boolean;
  children?: ReactNode;
  showCloseButton?: boolean;
  /** Whether the dialog fills the screen on phones. */
  fullscreenMobile?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Asks the parent component to set `visible` to false. With `autoDismiss`, the function must be stable
   * between renders. A new function would restart the time until the dialog closes.
   */
  onClose?: () => void;
  /** Called after the dialog has faded out. React Native never calls it on Android. */
  onDismiss?: () => void;
  successMessage?: { message?: string; color?: ColorValue; backgroundColor?: ColorValue };
  successMessageSecondary?: { message?: string; color?: ColorValue };
  autoDismiss?: boolean;
  accessibilityLabel?: string;
};

/** A dialog in front of a dark backdrop. Only its parent component can hide it, through `visible`. */
export const VTModal = ({
  visible = false,
  children,
  showCloseButton = true,
  fullscreenMobile = true,
  style,
  onClose,
  onDismiss,
  successMessage,
  successMessageSecondary,
  autoDismiss,
  accessibilityLabel,
}: VTModalProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  const insets = useContext(SafeAreaInsetsContext);

  useEffect(() => {
    if (!visible || !autoDismiss) return;
    const timer = setTimeout(() => onClose?.(), AUTO_DISMISS_MS);
    return () => clearTimeout(timer);
  }, [visible, autoDismiss, onClose]);

  const isSuccess = !!successMessage?.message;
  const isFullscreen = isMobile && fullscreenMobile;
  const topInset = isFullscreen ? (insets?.top ?? 0) : 0;

  return (
    <BaseModal
      isOpen={visible}
      // On phones, only the dialog's own buttons close it, not the system's back button.
      onClose={isWebPlatform ? onClose : undefined}
      animationType="fade"
      presentationStyle="overFullScreen"
      onDismiss={onDismiss}
      aria-label={accessibilityLabel ?? successMessage?.message}
    >
      <View style={[styles.backdrop, { backgroundColor: rgba(color.dark1, 0.8) }]}>
        <View
          style={[
            isFullscreen
              ? [styles.fullscreen, { paddingTop: topInset }]
              : [styles.window, { boxShadow: `0 0 16px ${rgba(color.dark1, 0.1)}` }],
            {
              maxWidth: isSuccess ? 360 : 800,
              backgroundColor: isSuccess
                ? (successMessage.backgroundColor ?? color.primary)
                : color.white,
            },
            style,
          ]}
        >
          {showCloseButton && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('vtapp.kit.glyph.times')}
              hitSlop={14}
              onPress={() => onClose?.()}
              style={[styles.close, { top: 10 + topInset }]}
            >
              <Icon name="times" size={16} color={isSuccess ? color.white : color.dark1} />
            </TouchableOpacity>
          )}
          {isSuccess && (
            <View style={styles.success}>
              <InterText
                fontSize={20}
                fontType="medium"
                textAlign="center"
                color={successMessage.color ?? color.white}
              >
                {successMessage.message}
              </InterText>
              {!!successMessageSecondary?.message && (
                <InterText
                  fontSize={16}
                  textAlign="center"
                  color={successMessageSecondary.color ?? color.white}
                >
                  {successMessageSecondary.message}
                </InterText>
              )}
            </View>
          )}
          <ToastBoundary>{children}</ToastBoundary>
        </View>
      </View>
    </BaseModal>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fullscreen: { width: '100%', height: '100%' },
  window: { width: '95%', maxHeight: '100%', borderRadius: 8 },
  close: { position: 'absolute', right: 20, zIndex: 1 },
  success: { alignItems: 'center', padding: 32 },
});
