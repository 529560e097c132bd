export { Band, BandTitle, CardOnBand, StepPage, TEXT_INSET, useStepScroll } from './StepPage';
export { useAnswering } from './useAnswering';
export { useFade } from './useFade';
export { useShake } from './useShake';
export { useShuffled } from './useShuffled';
export { StepWayOn } from './StepWayOn';
