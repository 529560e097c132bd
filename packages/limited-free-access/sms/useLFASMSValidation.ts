import { useEffect, useRef, useState } from 'react';
import { useEnvironmentContext } from '@talkvane/hooks';
import { LFATrackEvents } from '@talkvane/shared-types';
import { useSingleFlight } from '@talkvane/utils';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';
import { LFAService } from '../service/LFAService';
import type { SMSCodeStatus } from './SMSCodeInputList';

const RESULT_MS = 3000;

/** Checks the SMS code on the server, and shows the result for a moment. */
export const useLFASMSValidation = (onSuccess: () => void, onResultShown: () => void) => {
  const { environment } = useEnvironmentContext();
  const { getLFAToken, phoneNumber, analyticsLog } = useLFAFlowContext();
  const [status, setStatus] = useState<SMSCodeStatus>('default');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  /** Clears the previous code's result when the student types a new one. */
  const clearResult = () => {
    clearTimeout(timer.current);
    setStatus('default');
  };

  const [validateToken, isLoading] = useSingleFlight(async (code: string) => {
    clearResult();
    const isCodeValid = await LFAService.phoneTokenValidation(
      environment,
      getLFAToken,
      phoneNumber,
      code,
    ).then(
      (response) => response?.result === true,
      () => false,
    );
    if (!isOpen.current) return;
    analyticsLog(
      isCodeValid
        ? LFATrackEvents.LFA_SIGNUP_PHONE_VALIDATION_SUCCESSFUL
        : LFATrackEvents.LFA_SIGNUP_PHONE_VALIDATION_UNSUCCESSFUL,
    );
    setStatus(isCodeValid ? 'success' : 'error');
    timer.current = setTimeout(() => {
      if (isCodeValid) onSuccess();
      onResultShown();
      setStatus('default');
    }, RESULT_MS);
  });
  return { status, clearResult, validateToken, isLoading };
};
