import { useTranslation } from 'react-i18next';
import { useToastMessage } from '@talkvane/components';
import { LFATrackEvents } from '@talkvane/shared-types';
import { useLFAFlowContext } from './LFAFlowProvider';

/**
 * The errors for an account that already exists, each with its analytics event. Their messages have a log-in
 * button.
 */
const duplicateAccountEvents: Record<string, LFATrackEvents | undefined> = {
  'lfa.phone.validation.dupAccountActive': LFATrackEvents.LFA_SIGNUP_PHONE_ACTIVE_LICENCE,
  'lfa.email.validation.dupAccountActive': LFATrackEvents.LFA_SIGNUP_ACCOUNT_ACTIVE_LICENSE,
};

const keyOf = (failure: unknown) =>
  typeof failure === 'object' && failure && 'errorKey' in failure
    ? `${failure.errorKey || ''}`
    : '';

export const useLFAToast = () => {
  const { t } = useTranslation();
  const { showToast, hideToast } = useToastMessage();
  const { analyticsLog, goToLogin } = useLFAFlowContext();

  const showToastError = (failure?: unknown) => {
    const errorKey = keyOf(failure);
    const event = duplicateAccountEvents[errorKey];
    if (event) analyticsLog(event);
    showToast({
      type: 'error',
      autoHide: false,
      // Falls back to a general message, because the server may send a reason without a translation.
      message: t([errorKey, 'errors.unablePerformAction'].filter(Boolean)),
      containerStyle: { width: '100%', maxWidth: '100%' },
      ...(event && {
        buttonLabel: t('vtapp.lfa.notifications.login'),
        onPressButton: () => {
          hideToast();
          goToLogin();
        },
      }),
    });
  };
  return { showToastError, hideToast };
};
