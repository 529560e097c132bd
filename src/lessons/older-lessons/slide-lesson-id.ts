/** Reads the id of a slide lesson from a course lesson's URL, if it has one. */
export const slideLessonIdOf = (url: string | undefined) => {
  try {
    return new URL(url ?? '').searchParams.get('q') || undefined;
  } catch {
    return undefined;
  }
};
