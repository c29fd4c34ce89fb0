import { readdirSync } from 'node:fs';
import path from 'node:path';
import { type Bench, formatFigure, isMissed } from './report/figures';

// `npm run bench` runs every file of this folder, `npm run bench lobby wallet` the named ones.
// Browser benches report the processor time of the page's main thread, which other work on the
// machine stretches far less than the clock. The Node benches report medians.

const groups = readdirSync(__dirname)
  .filter(file => file.endsWith('.ts') && file !== path.basename(__filename))
  .map(file => path.basename(file, '.ts'));

/** Prints the figures of one bench. Returns what missed its limit or could not be measured. */
async function runBench({ name, run }: Bench): Promise<string[]> {
  try {
    const figures = await run();
    console.log([`  ${name}`, ...figures.map(formatFigure)].join('\n'));
    return figures.filter(isMissed).map(figure => `${name}: ${figure.name}`);
  } catch (error) {
    console.error(`  ${name}: FAILED\n`, error);
    return [`${name}: could not be measured`];
  }
}

async function main() {
  const wanted = process.argv.length > 2 ? process.argv.slice(2) : groups;
  const unknown = wanted.find(group => !groups.includes(group));
  if (unknown) throw new Error(`There is no bench "${unknown}". Choose from: ${groups.join(', ')}`);

  const misses: string[] = [];
  for (const group of wanted) {
    const { benches }: { benches: Bench[] } = await import(path.join(__dirname, `${group}.ts`));
    console.log(`\n${group}`);
    for (const bench of benches) misses.push(...(await runBench(bench)));
  }
  console.log(misses.length ? ['\nMissed:', ...misses].join('\n  ') : '\nAll limits are met.');
  process.exit(misses.length ? 1 : 0); // A bench may leave a server behind.
}

main().catch(error => {
  console.error(error);
  process.exit(1);
});
