/** Refuses a call before anything is sent; 0 and an empty text are missing too. */
export const required = (message: string, ...values: unknown[]) => {
  if (!values.every(Boolean)) throw new Error(message);
};
