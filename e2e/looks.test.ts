import { checkScreens } from './looks';

checkScreens({
  'log-in': {},
  'landing page': { freeAccess: true },
});
