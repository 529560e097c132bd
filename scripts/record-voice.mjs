/**
 * Records everything that the chat tutor can say, in `school/media/voice.mp3`. The tutor's own texts are
 * recorded as whole sentences, which sound natural. Words that the tutor repeats from students are recorded
 * one by one. Run this script after changing the tutor's texts. It needs espeak-ng and ffmpeg.
 */
import { Buffer } from 'node:buffer';
import { execFile } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { format, resolveConfig } from 'prettier';

const school = join(dirname(fileURLToPath(import.meta.url)), '../school');
const sources = (folder) =>
  readdirSync(join(school, folder), { recursive: true })
    // Leaves out tests, and texts in other languages, which the tutor never speaks.
    .filter((name) => /(?<!\.test|translations|phrases)\.ts$/.test(name))
    .map((name) => readFileSync(join(school, folder, name), 'utf8'))
    .join('\n');
const textsIn = (code) =>
  [...code.matchAll(/'((?:[^'\\\n]|\\.)*)'|`([^`]*)`|"([^"\n]*)"/g)].map(
    (m) => m[1] ?? m[2] ?? m[3],
  );
const wordsOf = (text) =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .match(/[a-z]+(?:'[a-z]+)*|\d/g) ?? [];

const tutorTexts = [
  ...textsIn(sources('tutor')),
  // Removes escapes such as `\b` from the tutor's regular expressions. Otherwise, their letters would count as
  // words.
  ...textsIn(sources('language')).map((text) => text.replace(/\\\w/g, ' ')),
];
const sentences = tutorTexts
  .flatMap((text) => text.split(/(?<=[.!?:])\s+|\$\{[^}]*\}|["“”]/))
  .map((text) => text.trim())
  .filter((text) => /^[A-Z][^\\|()[\]{}]*$/.test(text) && wordsOf(text).length > 1);

const count = new Map();
for (const word of textsIn(sources('seed')).flatMap(wordsOf)) {
  count.set(word, (count.get(word) ?? 0) + 1);
}
const common = [...count].filter(([word, times]) => times > 2 && word.length < 14);
const letters = [...'abcdefghijklmnopqrstuvwxyz0123456789'];

/** Maps the key of each clip to the text to speak. The school finds a clip by its key. */
const texts = new Map([
  ...[...letters, ...common.map(([word]) => word), ...tutorTexts.flatMap(wordsOf)].map((w) => [
    w,
    w,
  ]),
  ...sentences.map((text) => [wordsOf(text).join(' '), text]),
]);
console.log(`${texts.size} clips`);

const speak = (text) =>
  new Promise((resolve, reject) => {
    const options = { encoding: 'buffer', maxBuffer: 1 << 26 };
    const voice = execFile(
      'ffmpeg',
      // `-reservoir 0` makes each clip independent of the one before, so that clips can be joined in any order.
      '-v error -i - -af silenceremove=start_periods=1:start_threshold=-50dB -ac 1 -ar 16000 -b:a 16k -reservoir 0 -write_xing 0 -id3v2_version 0 -f mp3 -'.split(
        ' ',
      ),
      options,
      (error, sound) => (error ? reject(error) : resolve(sound)),
    );
    execFile(
      'espeak-ng',
      ['-v', 'en-us', '-s', '150', '--stdout', '--', text],
      options,
      (error, wave) => (error ? reject(error) : voice.stdin.end(wave)),
    );
  });

const positions = {};
const clips = [];
let length = 0;
const sortedTexts = [...texts].sort(([a], [b]) => (a < b ? -1 : 1));
const sounds = new Map();
const work = async (queue) => {
  for (let next = queue.pop(); next; next = queue.pop()) sounds.set(next[0], await speak(next[1]));
};
const queue = [...sortedTexts];
await Promise.all(Array.from({ length: 4 }, () => work(queue)));
for (const [key] of sortedTexts) {
  const sound = sounds.get(key);
  positions[key] = [length, sound.length];
  clips.push(sound);
  length += sound.length;
}
writeFileSync(join(school, 'media/voice.mp3'), Buffer.concat(clips));
const list = join(school, 'media/voice.json');
const style = { ...(await resolveConfig(list)), filepath: list };
writeFileSync(list, await format(JSON.stringify(positions), style));
