import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import type { School } from './school';

/**
 * Opens the school on this machine only. `localhost` itself serves the built app,
 * `gallery.localhost` the widget gallery; every other name is a service. Port 0 takes a free one.
 */
export const listen = (school: School, port: number, dist = 'dist') =>
  new Promise<{ port: number; close: () => void }>((resolve, reject) => {
    const front = new Hono();
    const site = (folder: string) => ({
      file: serveStatic({ root: `${dist}/${folder}` }),
      page: serveStatic({ root: `${dist}/${folder}`, path: 'index.html' }),
    });
    const sites: Record<string, ReturnType<typeof site> | undefined> = {
      localhost: site('web'),
      // Only developers build it.
      'gallery.localhost': existsSync(`${dist}/gallery`) ? site('gallery') : undefined,
    };
    front.all('*', async (c, next) => {
      const asked = sites[new URL(c.req.url).hostname];
      if (!asked) return school.fetch(c.req.raw);
      return (await asked.file(c, async () => {})) ?? (await asked.page(c, next));
    });
    const server = serve({ fetch: front.fetch, port, hostname: '127.0.0.1' });
    server.on('error', reject);
    server.on('listening', () =>
      resolve({ port: (server.address() as AddressInfo).port, close: () => server.close() }),
    );
  });
