import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useState, type ReactNode } from 'react';
import { ToastProvider } from '@talkvane/components';
import type { GetLFAToken } from '../service/LFAService';
import type { ContactId, LFAUTMParams, UserDataFormPayload } from '../service/payload';

type LoginCredentials = { email: string; password: string };

type Host = {
  onBackPress: () => void;
  getLFAToken: GetLFAToken;
  analyticsLog: (eventName: string) => void;
  goToLogin: () => void;
  onHelpPress: () => void;
  /** Signs the student in; tells whether that worked. */
  onLFAComplete: (credentials: LoginCredentials) => Promise<boolean>;
  lfaProductUnder18Id?: string | number;
  lfaProductAdultId?: string | number;
  /** The age ranges on offer. */
  ageRangeIds?: (string | number)[];
  /** The device's country; empty when nobody knows it. */
  countryCode: string;
  utmParams?: LFAUTMParams;
  logUtmToFirestore: (email: string) => Promise<void>;
  /** The ad that led here is still being looked up; the account is to name it. */
  isLoadingCampaign?: boolean;
  /** The starting personal data. */
  userData: UserDataFormPayload;
};

const useLFAFlow = ({ userData, ...host }: Host) => {
  const [phoneNumber, setPhoneNumber] = useState('');
  const [isUnder18, setIsUnder18] = useState(false);
  const [userDataForm, setUserDataForm] = useState(userData);
  const [loginCredentials, setLoginCredentials] = useState<LoginCredentials>({
    email: '',
    password: '',
  });
  const [contactId, setContactId] = useState<ContactId>('');
  const [drafts] = useState(() => new Map<string, unknown>());
  /** With which of them there is an account nobody knows as long as an answer is missing. */
  const [sentCredentials] = useState<LoginCredentials[]>(() => []);
  return {
    ...host,
    phoneNumber,
    setPhoneNumber,
    isUnder18,
    setIsUnder18,
    userDataForm,
    setUserDataForm,
    loginCredentials,
    setLoginCredentials,
    contactId,
    setContactId,
    drafts,
    sentCredentials,
  };
};

const [FlowProvider, useLFAFlowContext] = constate(useLFAFlow);
export { useLFAFlowContext };

/** A field that is filled as it was when the student comes back to its page. */
export const useDraft = <Value,>(name: string, initial: Value) => {
  const { drafts } = useLFAFlowContext();
  const [value, setValue] = useState(() =>
    drafts.has(name) ? (drafts.get(name) as Value) : initial,
  );
  const set = (next: Value) => {
    drafts.set(name, next);
    setValue(next);
  };
  return [value, set] as const;
};

type Props = Host & { queryClient: QueryClient; children: ReactNode };

/** Holds what the sign-up gathers on its way. It is gone once the student leaves. */
export const LFAFlowProvider = ({ queryClient, children, ...host }: Props) => (
  <QueryClientProvider client={queryClient}>
    <ToastProvider>
      <FlowProvider {...host}>{children}</FlowProvider>
    </ToastProvider>
  </QueryClientProvider>
);
