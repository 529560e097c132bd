import { reportAndShow, useToastMessage } from '@talkvane/components';
import { useEnvironmentContext } from '@talkvane/hooks';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';
import { LFAService } from '../service/LFAService';

export const useLFALevelSelection = () => {
  const { environment } = useEnvironmentContext();
  const { contactId, getLFAToken } = useLFAFlowContext();
  const { hideToast } = useToastMessage();

  /** Tells whether the school has the level; a student whose choice got lost is told. */
  const setStudentLevel = async (levelNum: number) => {
    hideToast();
    try {
      await LFAService.setStudentLevel(environment, contactId, levelNum, getLFAToken);
      return true;
    } catch (error) {
      reportAndShow(error);
      return false;
    }
  };
  return { setStudentLevel };
};
