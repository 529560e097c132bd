export { incorrectAnimation } from './animations';
export { arrayShuffle } from './arrayShuffle';
export { CheckButton } from './CheckButton';
export { ChoiceBubble, ChoiceBubbleStatus } from './ChoiceBubble';
export { numberAsText } from './numberAsText';
export { OptionChooseContainer } from './OptionChooseContainer';
export { stepChoices } from './stepChoices';
export { trueBeginnerStr } from './trueBeginnerStr';
export { AnswerWithVerdict, useVerdictAnimation, VerdictMark } from './Verdict';
