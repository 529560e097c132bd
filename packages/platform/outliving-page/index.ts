/** Phones end what is under way with the app; nothing can be done about it. */
export const outlivingPage = {};
