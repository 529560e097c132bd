export {
  ENVIRONMENT,
  EnvironmentProvider,
  useEnvironmentContext,
  type Environment,
} from './environment';
export { QueryKeys } from './query-keys';
export * from './useAgeRange';
export * from './useGetCertificateDownloadUrl';
export * from './class-feedbacks';
export * from './config';
export * from './useLocationCountriesService';
export * from './hr-portal';
export * from './languages';
export * from './useGetLevelsMetadata';
export * from './persons';
export * from './private-classes';
export { useQueryById } from './useQueryById';
export * from './useGetReferralMetadata';
export * from './useTranslator';
export * from './useEventEmmiter';
