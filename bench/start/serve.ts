import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

const types: Record<string, string> = { '.js': 'text/javascript', '.css': 'text/css' };

/** Serves a web build with the caching that comes closest to an installed app. */
export async function serve(folder: string, settings: object): Promise<string> {
  const page = readFileSync(path.join(folder, 'index.html'), 'utf8').replace(
    '<script',
    `<script>zembrixSettings = ${JSON.stringify(settings)}</script><script`,
  );
  const server = createServer((request, response) => {
    const file = path.join(folder, decodeURIComponent(new URL(`http://h${request.url}`).pathname));
    if (!existsSync(file) || !statSync(file).isFile()) {
      response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(page);
      return;
    }
    response.writeHead(200, {
      'content-type': types[path.extname(file)] ?? 'application/octet-stream',
      // Pictures and fonts are cached; scripts aren't, so each start compiles them.
      'cache-control': file.endsWith('.js') ? 'no-store' : 'max-age=86400',
    });
    response.end(readFileSync(file));
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}
