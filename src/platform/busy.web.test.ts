import { markBusy } from './busy';

const isBusyAfter = (ms: number) => {
  jest.advanceTimersByTime(ms);
  return document.body.getAttribute('aria-busy') === 'true';
};

test('the page is busy until the latest mark of every reason has ended', () => {
  jest.useFakeTimers();
  markBusy('push', Number.POSITIVE_INFINITY);
  markBusy('tap', 300);
  expect(isBusyAfter(10_000)).toBe(true);

  markBusy('push', 100);
  markBusy('push', 500);
  expect(isBusyAfter(499)).toBe(true);
  expect(isBusyAfter(1)).toBe(false);
});
