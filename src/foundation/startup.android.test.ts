import { standInCalls } from '@/platform/standIn';
import { createClientConfig } from './startup';

test('Android reports its platform and skips the JAnalytics setup call', () => {
  expect(createClientConfig()).toMatchObject({
    device: { platform: 'android' },
    appendGzipHttpHeaders: false,
  });
  expect(standInCalls.filter(({ operation }) => operation === 'setup')).toEqual([]);
});
