import type { Page } from 'playwright-core';
import { button, settle, words } from './steps';

/** Begins to change the lineup that is opening. */
export async function edit(page: Page) {
  await words(page, '可用工资').waitFor();
  await button(page, '调整阵容', true).click();
  await button(page, /^替换/).waitFor();
  await settle(page);
}

/** Puts the cheapest player into the first place that can be changed. */
export async function exchange(page: Page) {
  await button(page, /^替换/).click();
  await words(page, '已选').waitFor();
  // The dearest come first; the second press turns that round.
  await button(page, /^工资/).click();
  await button(page, /^替换/).click();
  await button(page, '保存').waitFor();
}
