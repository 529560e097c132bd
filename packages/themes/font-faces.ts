// No-op: on phones, both fonts are built into the app, see app.config.ts.
export {};
