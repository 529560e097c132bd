export { Band, BandTitle, CardOnBand, StepPage, TEXT_INSET, useStepScroll } from './StepPage';
export { StepText } from './StepText';
export { useAnswering } from './useAnswering';
export { useFade } from './useFade';
export { centred, useQuestion } from './useQuestion';
export { useShake } from './useShake';
export { useShuffled } from './useShuffled';
