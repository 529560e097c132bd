import type { Hono } from 'hono';
import type { Env } from '../service';
import { accounts } from './accounts';
import { activities } from './activities';
import { ads } from './ads';
import { ai } from './ai';
import { classtracker } from './classtracker';
import { cms } from './cms';
import { control } from './control';
import { courses } from './courses';
import { device } from './device';
import { exams } from './exams';
import { gamification } from './gamification';
import { generator } from './generator';
import { hr } from './hr';
import { internal } from './internal';
import { leads } from './leads';
import { learn } from './learn';
import { lessons } from './lessons';
import { liveclasses } from './liveclasses';
import { location } from './location';
import { meetings } from './meetings';
import { notifications } from './notifications';
import { profile } from './profile';
import { progress } from './progress';
import { rules } from './rules';
import { slides } from './slides';
import { speech } from './speech';
import { sso } from './sso';
import { surveys } from './surveys';
import { testprep } from './testprep';
import { tools } from './tools';
import { videos } from './videos';
import { webapp } from './webapp';

/** The school's services by the first label of their host name. */
export const services: Record<string, Hono<Env>> = {
  accounts,
  activities,
  ads,
  ai,
  classtracker,
  cms,
  control,
  courses,
  device,
  exams,
  gamification,
  generator,
  hr,
  'internal-hr': internal,
  'internal-profile': internal,
  'internal-sso': internal,
  leads,
  learn,
  lessons,
  liveclasses,
  location,
  meetings,
  notifications,
  profile,
  progress,
  rules,
  slides,
  speech,
  sso,
  surveys,
  testprep,
  tools,
  videos,
  webapp,
};
