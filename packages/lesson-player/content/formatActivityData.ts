import { noteOwnWords } from '@talkvane/platform';
import type { ActivitySlide } from './slide';

export { getUserAgent } from '@talkvane/platform';

/**
 * An activity as the content service keeps it: flat members whose names carry the structure.
 * `answer_2` is the answer of step 2, `option3_2` its third option, `answer_2_es` the Spanish
 * answer, `textText_1` and `textAudio_1` the first stretch of a read-aloud text.
 */
export type ActivityContentRecord = Record<string, unknown>;

type Fields = Record<string, unknown>;

/**
 * Takes the members that fit a pattern out of a copy of the record and hands them over one by one.
 * Returning true puts the member back as it was.
 */
const regroup = (
  record: Fields,
  pattern: RegExp,
  place: (fields: Fields, value: unknown, ...groups: (string | undefined)[]) => true | void,
) => {
  const fields = { ...record };
  for (const name of Object.keys(record)) {
    const match = pattern.exec(name);
    if (!match) continue;
    const value = record[name];
    const current = fields[name];
    delete fields[name];
    if (place(fields, value, ...match.slice(1))) fields[name] = current;
  }
  return fields;
};

const listAt = (fields: Fields, name: string) => {
  const list = Array.isArray(fields[name]) ? (fields[name] as unknown[]) : [];
  fields[name] = list;
  return list;
};

/** No lesson counts further; a longer number in a name is a date or an id. */
const LAST_PLACE = 999;

/** Puts a value at a place counted from 1, leaving no holes: they would not survive a cache. */
const putAt = (list: unknown[], number: string | undefined, value: unknown) => {
  const index = Number(number) - 1;
  if (!(index >= 0 && index < LAST_PLACE)) return;
  while (list.length < index) list.push(undefined);
  list[index] = value;
};

const recordAt = (list: unknown[], number: string | undefined): Fields => {
  const record = (list[Number(number) - 1] ?? {}) as Fields;
  putAt(list, number, record);
  return record;
};

/** Editors leave a step's or an option's fields blank, which then asks for nothing. */
const dropBlanks = (record: Fields): Fields =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== ''));

const formatActivityType = (record: Fields): Fields => {
  const { templateName } = record;
  if (typeof templateName !== 'string' || !templateName) return record;
  return { ...record, type: templateName.slice(templateName.lastIndexOf('_') + 1) };
};

const formatUrl = (record: Fields, mediaBase: string): Fields =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => {
      const isFile = typeof value === 'string' && /\.(png|jpg|jpeg|svg|gif|mp3|pdf)$/.test(value);
      return [name, isFile ? `${mediaBase}/${value}` : value];
    }),
  );

const formatTextAudioParts = (record: Fields) =>
  regroup(record, /text(?:_(\d+))?([a-zA-Z]+)(?:_(\d+))?/, (fields, value, step, kind, part) => {
    const suffix = Number(step) ? `_${step}` : '';
    const field = `${kind}`.toLowerCase();
    if (field === 'completeaudio') {
      fields[`textAudio${suffix}`] = value;
    } else if (field === 'audio' && !suffix && !(`textText_${part}` in record)) {
      return true;
    } else {
      const parts = listAt(fields, `textAudioParts${suffix}`);
      recordAt(parts, part)[field] = value;
    }
  });

const formatLanguage = (record: Fields, language: string) =>
  regroup(record, /(\w+)_([a-z]{2})(.*)/, (fields, value, head, code, rest) => {
    if (code !== language) return;
    noteOwnWords(value, language);
    fields[`${head}Translation${rest}`] = value;
  });

const formatOptions = (record: Fields) =>
  regroup(record, /option(\d+)(.*)/, (fields, value, number, rest) => {
    putAt(listAt(fields, `options${rest}`), number, value);
  });

const formatSteps = (record: Fields) => {
  const steps: unknown[] = [];
  const fields = regroup(record, /(\w+)_(\d+)(.*)/, (_, value, head = '', number, rest = '') => {
    const translated = rest.includes('Translation') && !head.includes('Translation');
    recordAt(steps, number)[translated ? `${head}Translation` : head] = value;
  });
  return { ...fields, steps };
};

/**
 * Turns a record of the content service into the slide that the player plays. The order of the
 * steps counts: files become addresses while members are still flat, read-aloud parts are taken
 * before translations make new names that look like them, and steps gather what the others made.
 */
export const formatActivityData = (
  record: ActivityContentRecord,
  language: string,
  mediaBase: string,
): ActivitySlide =>
  [
    dropBlanks,
    formatActivityType,
    (fields: Fields) => formatUrl(fields, mediaBase),
    formatTextAudioParts,
    (fields: Fields) => formatLanguage(fields, language),
    formatOptions,
    formatSteps,
  ].reduce<Fields>((fields, step) => step(fields), record);
