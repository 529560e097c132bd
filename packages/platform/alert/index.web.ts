/** Tells something in the browser's own window, with a button to close it. */
export const showAlert = (title: string, message?: string) =>
  window.alert([title, message].filter(Boolean).join('\n\n'));

/** Asks in the browser's own window, which words its buttons itself. */
export const askInAlert = async ({ title, message }: { title: string; message: string }) =>
  window.confirm([title, message].filter(Boolean).join('\n\n'));
