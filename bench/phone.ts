import { School } from '../school/school';
import { PASSWORD } from '../e2e/browser';
import { startPhone } from '../e2e/phones/phone';
import { Student } from '../e2e/phones/student';
import { checkLimit } from './page';

/** Counts the modules that run before the first render, while a phone still shows the blue splash screen. */
export const countFirstModules = async () => {
  const phone = await startPhone({ platform: 'android', school: new School(PASSWORD) });
  await new Student(phone.screen).see('Log in');
  phone.end();
  checkLimit(
    'Modules that a phone evaluates before the first render',
    phone.modulesBeforeFirstRender(),
    500,
  );
};
