/** The account states that the school sends as the reason for a refused log-in. */
export const AccountStatus = {
  VT_SUSPENDED: 'VT_SUSPENDED',
  STUDENT_PAUSED: 'STUDENT_PAUSED',
  VT_CANCELED: 'VT_CANCELED',
  CUSTOMER_CANCELLED: 'CUSTOMER_CANCELLED',
  FAILED_SALE: 'FAILED_SALE',
  SERVICE_COMPLETE: 'SERVICE_COMPLETE',
  NEW: 'NEW',
  ACTIVE: 'ACTIVE',
  ACTIVATION_IN_PROGRESS: 'ACTIVATION_IN_PROGRESS',
  ACTIVATION_NOT_STARTED: 'ACTIVATION_NOT_STARTED',
  UNKNOWN: 'UNKNOWN',
} as const;

type Texts = { title: string; text: string };

const customerCancelled: Texts = {
  title: 'login.status.customerCanceled.TITLE',
  text: 'login2.status.customerCancelled.text',
};

const texts: Record<string, Texts | undefined> = {
  [AccountStatus.VT_SUSPENDED]: {
    title: 'login.status.VTSuspended.TITLE',
    text: 'login2.account.status.VTSuspended.text',
  },
  [AccountStatus.STUDENT_PAUSED]: {
    title: 'login.status.studentPaused.TITLE',
    text: 'login2.status.studentPaused.text',
  },
  [AccountStatus.CUSTOMER_CANCELLED]: customerCancelled,
  [AccountStatus.FAILED_SALE]: customerCancelled,
  [AccountStatus.SERVICE_COMPLETE]: {
    title: 'login.status.serviceComplete.TITLE',
    text: 'login2.status.serviceComplete.text',
  },
};

/**
 * The translation keys that explain a refused log-in. Account states without their own texts share a default.
 */
export const refusalTexts = (reason?: string): Texts =>
  texts[reason ?? ''] ?? {
    title: 'login.status.VTCanceled.TITLE',
    text: 'login2.status.VTCancelled.text',
  };
