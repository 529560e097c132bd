import { readFile } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { httpError, type Ctx } from './service';

const types: Record<string, string> = {
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.vtt': 'text/vtt',
};

const media = join(__dirname, 'media') + sep;

/** Responds with a file. Supports range requests, because audio and video players can't seek without them. */
export const sendBytes = (c: Ctx, file: Uint8Array<ArrayBuffer>, type: string) => {
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' };
  const range = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '');
  if (!range) return c.body(file, 200, headers);
  const start = Number(range[1]);
  const end = Math.min(Number(range[2] || Infinity), file.length - 1);
  if (start > end) return c.body(null, 416, { 'Content-Range': `bytes */${file.length}` });
  return c.body(file.slice(start, end + 1), 206, {
    ...headers,
    'Content-Range': `bytes ${start}-${end}/${file.length}`,
  });
};

/** Responds with a file from `school/media`. */
export const sendMedia = async (c: Ctx, path: string) => {
  const filePath = join(media, path);
  // Blocks paths that lead out of the folder, which is possible with backslashes on Windows.
  const file = filePath.startsWith(media) && (await readFile(filePath).catch(() => null));
  if (!file) throw httpError(404, 'There is no such file');
  return sendBytes(c, new Uint8Array(file), types[extname(path)]);
};
