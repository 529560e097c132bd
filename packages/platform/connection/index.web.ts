/** In browsers the query library listens for itself. */
export const watchConnection = undefined;
