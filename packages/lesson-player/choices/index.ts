export { correctAnimation, incorrectAnimation } from './animations';
export { arrayShuffle } from './arrayShuffle';
export { CheckButton } from './CheckButton';
export { ChoiceBubble, ChoiceBubbleStatus, type ChoiceBubbleProps } from './ChoiceBubble';
export { OptionChooseContainer, type OptionChooseContainerProps } from './OptionChooseContainer';
export { stepChoices } from './stepChoices';
export { trueBeginnerStr } from './trueBeginnerStr';
