export * from './dates';
export * from './patterns';
export * from './strings';
export * from './text';
export * from './window';
export * from './versions';
export * from './lazy-part';
export * from './lists';
export { useOnce } from './use-once';
