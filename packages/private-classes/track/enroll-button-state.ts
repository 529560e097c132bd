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
  /** True if neither an enrollment nor the refetch after it is in progress. */
  isSettled: boolean;
};

export const nextButtonState = (
  state: EnrollButtonState,
  { isLoading, enrolled, isSettled }: Enrollment,
): EnrollButtonState => {
  if (isLoading) return EnrollButtonState.Loading;
  // `Success` may follow without `Loading`, because a fast response may arrive before the button renders.
  if (enrolled && state !== EnrollButtonState.Enrolled) return EnrollButtonState.Success;
  if (state !== EnrollButtonState.Loading) return state;
  // Not enrolled after all: the request failed, or the student chose another track on another device.
  return isSettled ? EnrollButtonState.Awaiting : state;
};
