export {
  ENVIRONMENT,
  EnvironmentProvider,
  useEnvironmentContext,
  type Environment,
} from './environment';
export { QueryKeys } from './query-keys';
export { useEventEmmiter, type BusEvent } from './useEventEmmiter';
