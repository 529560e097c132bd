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
  /** Signs the student in, and resolves to whether it worked. */
  onLFAComplete: (credentials: LoginCredentials) => Promise<boolean>;
  lfaProductUnder18Id?: string | number;
  lfaProductAdultId?: string | number;
  /** The ids of the age ranges that students can choose. */
  ageRangeIds?: (string | number)[];
  /** The device's country, or an empty text if it is unknown. */
  countryCode: string;
  utmParams?: LFAUTMParams;
  logUtmToFirestore: (email: string) => Promise<void>;
  /** True while the app looks up the ad that led the student here. The new account stores this ad. */
  isLoadingCampaign?: boolean;
  /** The initial values of the form for personal data. */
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
  /** All credentials that were sent. After a lost response, the new account may have any of them. */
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

/** The state of a form field, which is kept when the student leaves the page and returns. */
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

/** Holds the data of all sign-up steps until the student leaves the sign-up. */
export const LFAFlowProvider = ({ queryClient, children, ...host }: Props) => (
  <QueryClientProvider client={queryClient}>
    <ToastProvider>
      <FlowProvider {...host}>{children}</FlowProvider>
    </ToastProvider>
  </QueryClientProvider>
);
