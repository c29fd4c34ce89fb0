import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

/** Stands for the secrets in a build machine's environment. The checks build with it. */
export const canary = { STORE_PASSWORD: 'canary-of-the-build-machine' };

/** Fails if a file in this folder holds the canary: the whole environment may be in there then. */
export function assertNoCanary(folder: string) {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => path.join(entry.parentPath, entry.name));
  const leaks = files.filter(file => readFileSync(file).includes(canary.STORE_PASSWORD));
  assert.deepEqual(leaks, [], `The build machine's environment is in ${leaks.join(', ')}`);
}
