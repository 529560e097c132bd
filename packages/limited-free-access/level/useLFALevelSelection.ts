import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useToastMessage } from '@talkvane/components';
import { useEnvironmentContext } from '@talkvane/hooks';
import { reportError } from '@talkvane/platform';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';
import { LFAService } from '../service/LFAService';

export const useLFALevelSelection = () => {
  const { t } = useTranslation();
  const { environment } = useEnvironmentContext();
  const { contactId, getLFAToken } = useLFAFlowContext();
  const { showToast, hideToast } = useToastMessage();

  /** Tells whether the school has the level; a student whose choice got lost is told. */
  const setStudentLevel = useCallback(
    async (levelNum: number) => {
      hideToast();
      try {
        await LFAService.setStudentLevel(environment, contactId, levelNum, getLFAToken);
        return true;
      } catch (error) {
        reportError(error);
        showToast({ type: 'error', message: t('errors.unablePerformAction') });
        return false;
      }
    },
    [environment, contactId, getLFAToken, showToast, hideToast, t],
  );
  return { setStudentLevel };
};
