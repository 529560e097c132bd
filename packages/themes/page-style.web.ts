import { lightColors } from './colors';

// One ring for whatever the keyboard is on: blue on white, and its white gap shows on blue.
// Without weight of its own, so that a widget's style can replace it.
const style = document.createElement('style');
style.textContent =
  `:where(:focus-visible){outline:3px solid ${lightColors.primary};outline-offset:2px}` +
  // Text fields have a frame of their own, which the gap would cover.
  ':where(:focus-visible:not(input,textarea)){box-shadow:0 0 0 2px #fff}' +
  // The toolkit cuts a field's label off so closely that "Ülke" loses its dots.
  'div:has(>div>div>[data-testid$="-label-active"]){overflow:clip!important;overflow-clip-margin:4px}';
document.head.append(style);
