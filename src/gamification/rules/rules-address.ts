const languages = ['pt', 'es', 'en', 'tr'];

/** The school's page about the rules, in the student's language and open at a section. */
export const rulesAddress = (base: string, language: string, section?: string) => {
  const folder = (languages.includes(language) ? language : 'en').toUpperCase();
  // Links can open the rules too, so the section may be anything.
  const page = section ? `index.html#${encodeURIComponent(section)}` : 'intro.html';
  return `${base}/${folder}/${page}`;
};
