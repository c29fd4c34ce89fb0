/** `npm test`: types, lint, unit and component tests, then the journeys in a browser. */
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import path from 'node:path';
import { requireChromium } from './chromium';
import { root } from './webBuild';

// A journey alternates between using more than one core and waiting for the app.
const JOURNEY_WORKERS = Math.max(2, Math.round(availableParallelism() * 0.75));

const counts = { passed: 0, failed: 0, skipped: 0 };
const failedSteps: string[] = [];

/** Runs a package's command. A step in the background returns its output instead of printing it. */
async function run(title: string, args: string[], { inBackground = false } = {}) {
  const heading = `\n── ${title}\n`;
  if (!inBackground) process.stdout.write(heading);
  const child = spawn('npx', args, { cwd: root, stdio: inBackground ? 'pipe' : 'inherit' });
  let output = heading;
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', text => {
      output += text;
    });
  }
  const status = await new Promise((resolve, reject) => {
    child.on('close', resolve).on('error', reject);
  });
  if (status !== 0) failedSteps.push(title);
  return { isOk: status === 0, output };
}

async function jest(title: string, args: string[]) {
  const folder = mkdtempSync(path.join(tmpdir(), 'zembrix-'));
  const report = path.join(folder, 'jest.json');
  await run(title, ['jest', ...args, '--json', `--outputFile=${report}`]);
  const result = JSON.parse(readFileSync(report, 'utf8'));
  rmSync(folder, { recursive: true });
  counts.passed += result.numPassedTests;
  counts.failed += result.numFailedTests + result.numRuntimeErrorTestSuites;
  counts.skipped += result.numPendingTests;
}

async function checkAndBuild() {
  const options = { inBackground: true };
  const types = await run('Types', ['tsc', '-p', '.'], options);
  const lint = await run('Lint and format', ['biome', 'check', '.'], options);
  const build = await run('Build for the browser', ['tsx', 'scripts/buildWeb.ts'], options);
  // A finished build ends with a list of its files, hundreds of lines long.
  const buildOutput = build.isOk ? build.output.split('› Assets')[0] : build.output;
  return { isBuilt: build.isOk, output: types.output + lint.output + buildOutput };
}

async function main() {
  process.env.CHROMIUM = requireChromium();
  delete process.env.WEB_BUILD; // The journeys must test the build that is made here.

  const [{ isBuilt, output }] = await Promise.all([
    checkAndBuild(),
    jest('Unit and component tests', ['--selectProjects', 'ios', 'android', 'web', 'sandbox']),
  ]);
  process.stdout.write(output);
  if (isBuilt) {
    const args = ['--selectProjects', 'e2e', `--maxWorkers=${JOURNEY_WORKERS}`];
    await jest('Journeys in the browser', args);
  }

  if (failedSteps.length > 0) console.log(`\nFailed: ${failedSteps.join('; ')}`);
  console.log(
    `\nTests: ${counts.passed} passed, ${counts.failed} failed, ${counts.skipped} skipped`,
  );
  process.exitCode = failedSteps.length > 0 ? 1 : 0;
}

main().catch(error => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
