export type DrawnAlert = {
  title?: string;
  message?: string;
  yes?: string;
  /** Without it the alert only tells something. */
  no?: string;
};

/** Opens the alert, and resolves with the student's answer once it is closed. */
type DrawAlert = (alert: DrawnAlert) => Promise<boolean>;

let draw: DrawAlert | undefined;

/** Whoever can draw alerts takes those for which the device has no window worth showing. */
export const drawAlerts = (by: DrawAlert) => {
  draw = by;
  return () => {
    if (draw === by) draw = undefined;
  };
};

export const drawnBy = () => draw;
