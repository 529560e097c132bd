import { fastStorage } from '../fast-storage';
import { log } from '../report';

/** One moment by the school's clock and by the device's. */
const KEY = 'school-clock';
const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

const read = () => {
  const [school, device] = (fastStorage.getString(KEY) ?? '').split(' ').map(Number);
  const [ahead, ageMs] = [school - device, Date.now() - device];
  // Seconds are lost on an answer's way. No clock is wrong by days, but the school may give an old token again.
  const isWrong = Math.abs(ahead) >= MINUTE_MS && Math.abs(ahead) < DAY_MS;
  // A clock that shows less than it did then has been set anew.
  return { ahead: isWrong && ageMs >= 0 ? ahead : 0, ageMs };
};

/**
 * The time as the school has it, in ms: devices' clocks are wrong by minutes to hours. It is the device's own
 * until the school has told it.
 */
export const schoolNow = () => Date.now() + read().ahead;

/** For the session alone, which hears the time with each new token. */
export const hearSchoolTime = (school: number) => {
  try {
    fastStorage.set(KEY, `${school} ${Date.now()}`);
  } catch {
    log.error('The school’s time could not be kept');
  }
};

/** Whether a wrong clock may have been set right since, by which `schoolNow` would be wrong in turn. */
export const isSchoolTimeOld = () => {
  const { ahead, ageMs } = read();
  return ahead !== 0 && ageMs > HOUR_MS;
};
