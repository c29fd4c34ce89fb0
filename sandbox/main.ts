import { parseArgs } from 'node:util';
import { startSandbox } from './server';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4600' },
    scene: { type: 'string', default: 'demo' },
    seed: { type: 'string', default: '1' },
    host: { type: 'string', default: '127.0.0.1' },
  },
});

async function main() {
  const sandbox = await startSandbox({
    port: Number(values.port),
    scene: values.scene === 'quiet' ? 'quiet' : 'demo',
    seed: Number(values.seed),
    host: values.host,
  });
  console.log(`Services: ${sandbox.url}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => void sandbox.close().then(() => process.exit(0)));
  }
}

void main();
