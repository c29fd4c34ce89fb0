import path from 'node:path';
import { exportApp, root } from './webBuild';

exportApp('web', path.join(root, 'build', 'web'));
