export const EnrollButtonState = {
  Awaiting: 'awaiting',
  Loading: 'loading',
  Success: 'success',
  Enrolled: 'enrolled',
} as const;
export type EnrollButtonState = (typeof EnrollButtonState)[keyof typeof EnrollButtonState];

type Enrolment = {
  isLoading: boolean;
  enrolled: boolean;
  /** Nothing is under way that could still enrol the student. */
  isSettled: boolean;
};

export const nextButtonState = (
  state: EnrollButtonState,
  { isLoading, enrolled, isSettled }: Enrolment,
): EnrollButtonState => {
  if (isLoading) return EnrollButtonState.Loading;
  // A fast school has enrolled the student before the button could look busy.
  if (enrolled && state !== EnrollButtonState.Enrolled) return EnrollButtonState.Success;
  if (state !== EnrollButtonState.Loading) return state;
  // The enrolment failed, or another track was chosen elsewhere.
  return isSettled ? EnrollButtonState.Awaiting : state;
};
