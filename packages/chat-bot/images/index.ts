export const tutorAvatar = require('./persona.png');

export const terms = {
  mistakes: require('./terms-mistakes.png'),
  privacy: require('./terms-privacy.png'),
  respect: require('./terms-respect.png'),
};
