import { standInCalls } from '@/platform/standIn';
import { createClientConfig } from './startup';

test('an Android phone says so and sets its analytics up by itself', () => {
  expect(createClientConfig()).toMatchObject({
    device: { platform: 'android' },
    appendGzipHttpHeaders: false,
  });
  expect(standInCalls.filter(({ operation }) => operation === 'setup')).toEqual([]);
});
