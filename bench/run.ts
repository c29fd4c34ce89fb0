import { readdirSync } from 'node:fs';
import path from 'node:path';

/** One measured figure. Benches report ratios within one run: no machine is like another. */
export type Bench = { name: string; run(): Promise<string> | string };

async function main() {
  const wanted = process.argv.slice(2);
  const files = readdirSync(__dirname).filter(
    file => file.endsWith('.ts') && file !== path.basename(__filename),
  );
  for (const file of files) {
    const group = path.basename(file, '.ts');
    if (wanted.length > 0 && !wanted.includes(group)) continue;
    const { benches }: { benches: Bench[] } = await import(path.join(__dirname, file));
    console.log(`\n${group}`);
    for (const bench of benches) console.log(`  ${bench.name}: ${await bench.run()}`);
  }
  process.exit(0); // a bench may leave a server behind
}

main().catch(error => {
  console.error(error);
  process.exit(1);
});
