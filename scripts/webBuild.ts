import { spawnSync } from 'node:child_process';
import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

export const root = path.resolve(__dirname, '..');
/** Where the journeys find the app; WEB_BUILD names a build made elsewhere. */
export const webBuildFolder = process.env.WEB_BUILD ?? path.join(root, 'build', 'web');

/** Environment that turns off Expo's prompts, network access, telemetry and `.env` loading. */
export const unattended = {
  NODE_ENV: 'production',
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_GIT_STATUS: '1',
  EXPO_NO_DOTENV: '1',
} as const;

/** Builds what `expo export` builds: a demo, unless `settings` are those of a release. */
export function exportApp(
  platform: 'web' | 'ios' | 'android',
  folder: string,
  settings: Record<string, string | undefined> = { EXPO_PUBLIC_DEMO: 'on' },
) {
  const { status } = spawnSync(
    'npx',
    ['expo', 'export', '--platform', platform, '--output-dir', folder],
    { cwd: root, stdio: 'inherit', env: { ...process.env, ...unattended, ...settings } },
  );
  if (status !== 0) throw new Error(`The ${platform} bundle could not be built.`);
}

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Serves a finished build with settings of its own; see `buildSettings.web.ts`. */
export async function serveWebBuild(
  settings: Record<string, string>,
  { port = 0, folder = webBuildFolder } = {},
) {
  const page = readFileSync(path.join(folder, 'index.html'), 'utf8').replace(
    '<script',
    `<script>zembrixSettings = ${JSON.stringify(settings).replace(/</g, '\\u003c')}</script><script`,
  );
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const file = path.join(folder, path.normalize(decodeURIComponent(pathname)));
    if (pathname === '/' || !existsSync(file) || !statSync(file).isFile()) {
      const isPage = !path.extname(pathname);
      response.writeHead(isPage ? 200 : 404, { 'content-type': types['.html'] });
      response.end(isPage ? page : 'Not found');
      return;
    }
    response.writeHead(200, {
      'content-type': types[path.extname(file)] ?? 'application/octet-stream',
    });
    createReadStream(file).pipe(response);
  });
  await new Promise<void>(resolve => {
    server.listen(port, resolve);
  });
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
