import type { ContactId } from '../service/payload';

export const LFARoutes = {
  LFAExplanation: 'LFAExplanation',
  LFAPhoneForm: 'LFAPhoneForm',
  LFASMSValidation: 'LFASMSValidation',
  LFAUserData: 'LFAUserData',
  LFASignUp: 'LFASignUp',
  LFASignUpLoading: 'LFASignUpLoading',
  LFAChooseLevel: 'LFAChooseLevel',
  LFAConfirmLevel: 'LFAConfirmLevel',
} as const;

export type LFAFlowParams = {
  LFAExplanation: undefined;
  LFAPhoneForm: undefined;
  LFASMSValidation: undefined;
  LFAUserData: undefined;
  LFASignUp: undefined;
  LFASignUpLoading: { contactId: ContactId };
  LFAChooseLevel: undefined;
  LFAConfirmLevel: undefined;
};
