/** Throws if a value is missing, before a request is sent. 0 and an empty string count as missing too. */
export const required = (message: string, ...values: unknown[]) => {
  if (!values.every(Boolean)) throw new Error(message);
};
