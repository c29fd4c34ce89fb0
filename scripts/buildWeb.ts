import path from 'node:path';
import { assertNoCanary, canary } from './canary';
import { exportApp, root } from './webBuild';

const folder = path.join(root, 'build', 'web');
Object.assign(process.env, canary);
exportApp('web', folder);
assertNoCanary(folder);
