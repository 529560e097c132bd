export { LFAFlowProvider, useLFAFlowContext } from './flow/LFAFlowProvider';
export { LFANavigation } from './flow/LFANavigation';
export { LFAChooseLevel } from './level/LFAChooseLevel';
export {
  emptyUserDataFormPayload,
  LFASubscriptionSource,
  type LFAUTMParams,
} from './service/payload';
export { useLFARemoval } from './service/useLFARemoval';
export { LFALandingPage } from './welcome/LFALandingPage';
