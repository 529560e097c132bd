/** The AI tutor's face. */
export const persona = require('./persona.png');

export const terms = {
  mistakes: require('./terms-mistakes.png'),
  privacy: require('./terms-privacy.png'),
  respect: require('./terms-respect.png'),
};
