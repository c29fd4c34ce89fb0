import type { Page } from 'playwright-core';
import { button, words } from './steps';

/** Switches the lineup screen that is opening to editing. */
export async function edit(page: Page) {
  await words(page, '可用工资').waitFor();
  await button(page, '调整阵容', true).click();
  await button(page, /^替换/).waitFor();
}

/** Puts the cheapest player into the first slot that can be changed. */
export async function exchange(page: Page) {
  await button(page, /^替换/).click();
  await words(page, '已选').waitFor();
  // The list is sorted by salary, highest first. This press reverses it.
  await button(page, /^工资/).click();
  await button(page, /^替换/).click();
  await button(page, '保存').waitFor();
}
