export { Icon } from '@talkvane/components';
