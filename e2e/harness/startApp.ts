import type { Page } from 'playwright-core';
import { people } from '../../sandbox/world/seeds';
import { newPhone } from './browser';
import { type AppOptions, type OpenedApp, prepareApp } from './openApp';
import { label, launch, quit, tab, withoutDailyReward } from './steps';

export type StartOptions = AppOptions & {
  /** The phone number of the user who is signed in. Without it the user is a guest. */
  user?: string;
  /** Changes to the operator's configuration. */
  config?: object;
};

// Writes the format of `secureStorage.web.ts`. A string, since Babel's helpers don't exist in the page.
const saveSecrets = `async secrets => {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const opening = indexedDB.open('zembrix-secure', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys').put(key, 'keys');
  await new Promise((onsuccess, onerror) => Object.assign(opening, { onsuccess, onerror }));
  for (const [name, value] of Object.entries(secrets)) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const record = new TextEncoder().encode(JSON.stringify({ value, expiresAt: null }));
    const sealed = new Uint8Array(await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, record));
    localStorage.setItem('zembrix-secure:' + name, btoa(String.fromCharCode(...iv, ...sealed)));
  }
}`;

/** Saves what an earlier run would have left: the intro's flag and the user's tokens. */
async function fillStorage(page: Page, { url, control }: OpenedApp, user?: string) {
  await quit({ page, url });
  await page.evaluate(() =>
    localStorage.setItem('zembrix:intro201712ShownFlag', '{"value":true,"expiresAt":null}'),
  );
  if (!user) return;
  const { id_token: authToken, refresh_token: refreshToken } = await control.tokensOf(user);
  await page.evaluate(`(${saveSecrets})(${JSON.stringify({ authToken, refreshToken })})`);
}

/**
 * A phone on which the app has been used before and isn't running: continue with `launch` or
 * `openLink`. Passing the intro and signing in by hand would take most of a short journey's time.
 */
export async function installApp({ user, config, ...options }: StartOptions = {}) {
  const app = await prepareApp(options);
  await withoutDailyReward(app);
  if (config) await app.control.changeConfig(config);
  await fillStorage(app.page, app, user);
  return app;
}

/** The same, started and showing the lobby. */
export async function startApp(options?: StartOptions) {
  const app = await installApp(options);
  await launch(app);
  return app;
}

/** The same, on the tab "我的" with the user's data loaded. */
export async function startOnMeTab({ user = people.demo, ...options }: StartOptions = {}) {
  const app = await startApp({ user, ...options });
  await tab(app.page, '我的').click();
  await label(app.page, 'acc-txt-nick').waitFor();
  return app;
}

/** Starts the app for another user of the same services. The caller closes the page's context. */
export async function startSecondPhone(
  app: OpenedApp,
  user: string,
  viewport?: AppOptions['viewport'],
) {
  const page = await newPhone({ viewport });
  await fillStorage(page, app, user);
  await launch({ page, url: app.url });
  return page;
}
