export const EnrollButtonState = {
  Awaiting: 'awaiting',
  Loading: 'loading',
  Success: 'success',
  Enrolled: 'enrolled',
} as const;
export type EnrollButtonState = (typeof EnrollButtonState)[keyof typeof EnrollButtonState];

type Enrollment = {
  isLoading: boolean;
  enrolled: boolean;
  /** False while the app saves or fetches the student's choice of a track. */
  isSettled: boolean;
};

export const nextButtonState = (
  state: EnrollButtonState,
  { isLoading, enrolled, isSettled }: Enrollment,
): EnrollButtonState => {
  if (isLoading) return EnrollButtonState.Loading;
  // The previous state needn't be `Loading`. After a fast response, the button may never have rendered that
  // state.
  if (enrolled && state !== EnrollButtonState.Enrolled) return EnrollButtonState.Success;
  if (state !== EnrollButtonState.Loading) return state;
  // Enables the button again if the student still isn't enrolled. The request has failed, or the student has
  // chosen another track on another device.
  return isSettled ? EnrollButtonState.Awaiting : state;
};
