export {
  ENVIRONMENT,
  EnvironmentProvider,
  useEnvironmentContext,
  type Environment,
} from './environment';
export { QueryKeys } from './query-keys';
export * from './age-ranges';
export * from './certificates';
export * from './class-feedbacks';
export * from './config';
export * from './countries';
export * from './hr-portal';
export * from './languages';
export * from './levels';
export * from './persons';
export * from './private-classes';
export { useRecordOf } from './record-of';
export * from './referral-metadata';
export * from './translator';
export * from './useEventEmmiter';
