import path from 'node:path';
import { exportApp, root } from './webBuild';

for (const platform of ['ios', 'android'] as const) {
  exportApp(platform, path.join(root, 'build', platform));
}
