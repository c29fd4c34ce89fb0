import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { networkInterfaces } from 'node:os';
import { startSandbox } from '../sandbox/server';
import { findFreePort } from './freePort';
import { settingsFor } from './serviceSettings';
import { root } from './webBuild';

const SERVICES_PORT = 4600;
const APP_PORT = 8081;
const STOP_WITHIN_MS = 5000;

async function takePort(wanted: number, what: string) {
  const port = await findFreePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is in use: ${what} on ${port} instead.`);
  return port;
}

/** This machine's LAN address, which a phone in the same network can reach. */
function ownAddress(): string | undefined {
  return Object.values(networkInterfaces())
    .flatMap(addresses => addresses ?? [])
    .find(address => address.family === 'IPv4' && !address.internal)?.address;
}

async function main() {
  const shell = process.ppid;
  const servicesPort = await takePort(SERVICES_PORT, 'the services run');
  const appPort = await takePort(APP_PORT, 'the app runs');
  const host = process.env.REACT_NATIVE_PACKAGER_HOSTNAME ?? ownAddress() ?? 'localhost';
  const sandbox = await startSandbox({ port: servicesPort, scene: 'demo', host: '0.0.0.0' });

  const settings = Object.entries(settingsFor(`http://${host}:${servicesPort}`)).map(
    ([key, value]) => [`EXPO_PUBLIC_${key}`, value],
  );
  // Expo is spawned directly because npx doesn't forward signals to the bundler.
  const expo = require.resolve('expo/bin/cli');
  const app = spawn(process.execPath, [expo, 'start', '--port', String(appPort)], {
    cwd: root,
    stdio: 'inherit',
    env: {
      // Expo Go on an iPhone needs EXPO_OFFLINE=0: offline, the CLI names no signed-in user.
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...process.env,
      EXPO_PUBLIC_START_HOST: host,
      ...Object.fromEntries(settings),
    },
  });

  const address = `http://localhost:${appPort}`;
  console.log(`
  Zembrix         ${address}
  Demo account    13800138000: press 获取验证码, then type the code 123456
  On a phone      open exp://${host}:${appPort} in Expo Go, in the same network (see README.md)
  Services        http://localhost:${servicesPort}
  Ctrl+C ends both.
`);
  warmUp(address);

  let isStopping = false;
  const stop = async (code: number) => {
    if (isStopping) return;
    isStopping = true;
    await Promise.all([end(app), sandbox.close()]);
    process.exit(code);
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
  // npm passes a signal only to the shell that runs this script, and some shells just exit.
  setInterval(() => process.ppid !== shell && stop(0), 500);
  app.on('exit', code => stop(code ?? 0));
}

/** Resolves once the process is gone and its port is free. */
async function end(child: ChildProcess) {
  if (child.exitCode !== null || child.signalCode !== null) return;
  child.kill('SIGTERM');
  setTimeout(() => child.kill('SIGKILL'), STOP_WITHIN_MS);
  await once(child, 'exit');
}

/** Requests the web bundle once, so that it is already built when the browser opens. */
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
