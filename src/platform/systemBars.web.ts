import type * as Phone from './systemBars';

/** Only CSS knows the insets, so they are read from a probe element. */
export const getSystemInsets: typeof Phone.getSystemInsets = () => {
  const probe = document.createElement('div');
  probe.style.paddingTop = 'env(safe-area-inset-top)';
  probe.style.paddingBottom = 'env(safe-area-inset-bottom)';
  document.documentElement.append(probe);
  const { paddingTop, paddingBottom } = getComputedStyle(probe);
  const insets = {
    top: Number.parseFloat(paddingTop) || 0,
    bottom: Number.parseFloat(paddingBottom) || 0,
  };
  probe.remove();
  return insets;
};
