/** A phone's storage takes its time. */
export const peek = (_key: string): string | null | undefined => undefined;
