import type * as Phone from './busy';

const timers = new Map<string, ReturnType<typeof setTimeout> | undefined>();

export const markBusy: typeof Phone.markBusy = (reason, ms) => {
  const end = () => {
    timers.delete(reason);
    if (timers.size === 0) document.body.removeAttribute('aria-busy');
  };
  clearTimeout(timers.get(reason));
  timers.set(reason, Number.isFinite(ms) ? setTimeout(end, ms) : undefined);
  document.body.setAttribute('aria-busy', 'true');
};
