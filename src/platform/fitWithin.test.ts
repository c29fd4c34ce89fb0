import { fitWithin } from './fitWithin';

test.each([
  [1170, 2532, 1170, 2532],
  [4096, 2048, 2048, 1024],
  [1000, 6144, 500, 3072],
  [1, 30720, 1, 3072],
])('%i × %i within 2048 × 3072 becomes %i × %i', (width, height, ...fitted) => {
  const size = fitWithin({ width, height }, { maxWidth: 2048, maxHeight: 3072 });
  expect([size.width, size.height]).toEqual(fitted);
});
