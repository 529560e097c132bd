export { UnitIndex } from './UnitIndex';
export { UnitIndexEventType, type UnitIndexEvent } from './events';
export { UnitIndexProvider } from './UnitIndexProvider';
