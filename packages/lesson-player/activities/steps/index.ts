export { SlideVideo } from './SlideVideo';
export {
  Band,
  BandTitle,
  CardOnBand,
  PageCard,
  StepPage,
  TEXT_INSET,
  useStepScroll,
} from './StepPage';
export { StepText } from './StepText';
export { useAnswering } from './useAnswering';
export { useAudioPlayerColors } from './useAudioPlayerColors';
export { useFade } from './useFade';
export { centered, useQuestion } from './useQuestion';
export { useShuffled } from './useShuffled';
export { useStepTries } from './useStepTries';
