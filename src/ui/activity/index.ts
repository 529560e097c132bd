/** Components that practice activities and slide lessons share. */
export { ActivityActionButton } from './ActivityActionButton';
export { ActivityErrorScreen } from './ActivityErrorScreen';
export { ActivityQuestionAnswer } from './ActivityQuestionAnswer';
export { useErrorEffect, useSoundWithVibration, useSuccessEffect } from './effects';
export { FullscreenConfeti } from '@talkvane/components';
export { ConfetiIcon } from './ConfetiIcon';
export { Progress } from './Progress';
