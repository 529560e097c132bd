import { reportAndShowError, useToastMessage } from '@talkvane/components';
import { useEnvironmentContext } from '@talkvane/hooks';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';
import { LFAService } from '../service/LFAService';

export const useLFALevelSelection = () => {
  const { environment } = useEnvironmentContext();
  const { contactId, getLFAToken } = useLFAFlowContext();
  const { hideToast } = useToastMessage();

  /** Saves the level, and resolves to whether it worked. Shows an error if it failed. */
  const setStudentLevel = async (levelNum: number) => {
    hideToast();
    try {
      await LFAService.setStudentLevel(environment, contactId, levelNum, getLFAToken);
      return true;
    } catch (error) {
      reportAndShowError(error);
      return false;
    }
  };
  return { setStudentLevel };
};
