export { hostsConfig } from './hosts';
