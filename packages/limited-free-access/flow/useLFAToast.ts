import { useTranslation } from 'react-i18next';
import { useToastMessage } from '@talkvane/components';
import { LFATrackEvents } from '@talkvane/shared-types';
import { useLFAFlowContext } from './LFAFlowProvider';

/** Who has an account already is told the way to it. */
const duplicates: Record<string, LFATrackEvents | undefined> = {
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
    const event = duplicates[errorKey];
    if (event) analyticsLog(event);
    showToast({
      type: 'error',
      autoHide: false,
      // The school may have a reason that there are no words for yet.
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
