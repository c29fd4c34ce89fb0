import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { requireChromium } from './chromium';
import { exportApp, root, webBuildFolder } from './webBuild';

type Counts = { passed: number; failed: number; skipped: number };

const counts: Counts = { passed: 0, failed: 0, skipped: 0 };
let isBroken = false;

function run(title: string, command: string, args: string[]) {
  console.log(`\n── ${title}`);
  const { status } = spawnSync(command, args, { cwd: root, stdio: 'inherit' });
  if (status !== 0) isBroken = true;
  return status === 0;
}

function jest(title: string, args: string[]) {
  const report = path.join(mkdtempSync(path.join(tmpdir(), 'zembrix-')), 'jest.json');
  run(title, 'npx', ['jest', ...args, '--json', `--outputFile=${report}`]);
  const result = JSON.parse(readFileSync(report, 'utf8'));
  counts.passed += result.numPassedTests;
  counts.failed += result.numFailedTests + result.numRuntimeErrorTestSuites;
  counts.skipped += result.numPendingTests;
}

async function main() {
  const chromium = requireChromium();
  process.env.CHROMIUM = chromium;

  run('Types', 'npx', ['tsc', '-p', '.']);
  run('Lint and format', 'npx', ['biome', 'check', '.']);
  jest('Unit and component tests', ['--selectProjects', 'ios', 'android', 'web', 'sandbox']);

  console.log('\n── Build for the browser');
  exportApp('web', webBuildFolder);
  jest('Journeys in the browser', ['--selectProjects', 'e2e', '--maxWorkers', '4']);

  const { passed, failed, skipped } = counts;
  console.log(`\nTests: ${passed} passed, ${failed} failed, ${skipped} skipped`);
  process.exit(isBroken || failed > 0 ? 1 : 0);
}

main().catch(error => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
