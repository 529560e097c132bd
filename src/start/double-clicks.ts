const CONTROL = 'button,a,input,textarea,[role],[tabindex]';
const controlOf = ({ target }: Event) =>
  target instanceof Element ? target.closest(CONTROL) : null;

let pressed: Element | null = null;

/**
 * The second half of a double click belongs to what was there for the first: a screen that closes
 * in between would hand it to whatever lies beneath.
 */
export const keepDoubleClicksTogether = (event: MouseEvent) => {
  const control = controlOf(event);
  if (event.detail > 1 && control !== pressed) {
    event.stopPropagation();
    event.preventDefault();
  } else pressed = control;
};
