/** The tutor's face. */
export const persona = require('./persona.png');

/** A picture for each of the terms. */
export const terms = {
  mistakes: require('./terms-mistakes.png'),
  privacy: require('./terms-privacy.png'),
  respect: require('./terms-respect.png'),
};
