const languages = ['pt', 'es', 'en', 'tr'];

/** URL of the school's rules in the student's language, optionally at a section. */
export const getRulesUrl = (base: string, language: string, section?: string) => {
  const folder = (languages.includes(language) ? language : 'en').toUpperCase();
  // Escapes the section, because deep links can pass any text.
  const page = section ? `index.html#${encodeURIComponent(section)}` : 'intro.html';
  return `${base}/${folder}/${page}`;
};
