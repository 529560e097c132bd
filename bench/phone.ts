import { School } from '../school/school';
import { PASSWORD } from '../e2e/browser';
import { startPhone } from '../e2e/phones/phone';
import { Student } from '../e2e/phones/student';
import { limit } from './page';

/** Until it has read these, a phone shows its blue. */
export const countFirstModules = async () => {
  const phone = await startPhone({ platform: 'android', school: new School(PASSWORD) });
  await new Student(phone.screen).see('Log in');
  phone.end();
  limit('Modules that a phone reads before it draws', phone.modulesBeforeDrawing(), 500);
};
