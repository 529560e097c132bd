export { serviceUrl } from './settings';
