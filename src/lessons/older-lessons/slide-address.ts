/** The slide lesson that a course lesson's address names, if it names one. */
export const slideLessonIdOf = (address: string | undefined) => {
  try {
    return new URL(address ?? '').searchParams.get('q') || undefined;
  } catch {
    return undefined;
  }
};
