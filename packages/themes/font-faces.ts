// Phones carry the two typefaces in the app itself; see app.config.ts.
export {};
