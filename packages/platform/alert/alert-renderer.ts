export type AlertContent = {
  title?: string;
  message?: string;
  yes?: string;
  /** The label of the second button. Without it, the alert is only a message, not a question. */
  no?: string;
};

/** Opens the alert, and resolves with the student's answer once it is closed. */
type RenderAlert = (alert: AlertContent) => Promise<boolean>;

let renderAlert: RenderAlert | undefined;

/** Registers the function that renders alerts in browsers. Returns a function that removes it. */
export const registerAlertRenderer = (renderer: RenderAlert) => {
  renderAlert = renderer;
  return () => {
    if (renderAlert === renderer) renderAlert = undefined;
  };
};

export const getAlertRenderer = () => renderAlert;
