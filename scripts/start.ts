import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { startSandbox } from '../sandbox/server';
import { findFreePort } from './freePort';
import { settingsFor } from './serviceSettings';
import { root } from './webBuild';

const SERVICES_PORT = 4600;
const APP_PORT = 8081;

async function takePort(wanted: number, what: string) {
  const port = await findFreePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is in use: ${what} on ${port} instead.`);
  return port;
}

/** The address under which a phone in the same network finds this machine. */
function ownAddress(): string | undefined {
  return Object.values(networkInterfaces())
    .flatMap(addresses => addresses ?? [])
    .find(address => address.family === 'IPv4' && !address.internal)?.address;
}

async function main() {
  const servicesPort = await takePort(SERVICES_PORT, 'the services run');
  const appPort = await takePort(APP_PORT, 'the app runs');
  const host = ownAddress() ?? 'localhost';
  const sandbox = await startSandbox({ port: servicesPort, scene: 'demo', host: '0.0.0.0' });

  const settings = Object.entries(settingsFor(`http://${host}:${servicesPort}`)).map(
    ([key, value]) => [`EXPO_PUBLIC_${key}`, value],
  );
  const app = spawn('npx', ['expo', 'start', '--port', String(appPort)], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...Object.fromEntries(settings),
    },
  });

  const address = `http://localhost:${appPort}`;
  console.log(`
  Zembrix         ${address}
  Demo account    13800138000, code 123456
  On a phone      open exp://${host}:${appPort} in Expo Go, in the same network
  Services        http://${host}:${servicesPort}
  Ctrl+C ends both.
`);
  warmUp(address);

  let isStopping = false;
  const stop = async (code: number) => {
    if (isStopping) return;
    isStopping = true;
    app.kill('SIGINT');
    await sandbox.close();
    process.exit(code);
  };
  process.on('SIGINT', () => stop(0));
  process.on('SIGTERM', () => stop(0));
  app.on('exit', code => stop(code ?? 0));
}

/** Has the browser's bundle built while the newcomer still reads the address. */
async function warmUp(address: string) {
  for (let tries = 0; tries < 60; tries++) {
    try {
      const page = await (await fetch(address)).text();
      const script = /<script src="([^"]+)"/.exec(page)?.[1];
      if (script) await (await fetch(new URL(script, address))).arrayBuffer();
      return;
    } catch {
      await new Promise(resolve => setTimeout(resolve, 500));
    }
  }
}

main().catch(error => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
