import type { Page } from 'playwright-core';
import type { OpenedApp } from './openApp';

/** The next request to `path` never reaches the services. */
export const loseRequest = (page: Page, path: string) =>
  page.route(`**${path}`, route => route.abort(), { times: 1 });

/** The services carry out the next request to `path`, but their response never arrives. */
export const loseResponse = (page: Page, path: string) =>
  page.route(`**${path}`, route => route.fetch().then(() => route.abort()), { times: 1 });

/** A busy gateway answers the next request to `path`. The services get it when `deliver` is called. */
export async function delayRequest(page: Page, path: string) {
  let deliver: () => Promise<unknown> = async () => {};
  await page.route(
    `**${path}`,
    route => {
      deliver = () => page.request.fetch(route.request());
      return route.fulfill({ status: 504, headers: { 'access-control-allow-origin': '*' } });
    },
    { times: 1 },
  );
  return { deliver: () => deliver() };
}

/** Holds the next request to `path` back until `release`. `sent` resolves when the app has sent it. */
export async function holdRequest(page: Page, path: string) {
  let release = () => {};
  let noteSent = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  const sent = new Promise<void>(resolve => {
    noteSent = resolve;
  });
  await page.route(
    `**${path}`,
    route => {
      noteSent();
      return released.then(() => route.continue());
    },
    { times: 1 },
  );
  return { sent, release };
}

/** Cuts the page off from the services while its own files still load. Returns the undo. */
export async function cutServices({ page, sandbox }: OpenedApp) {
  const services = `${sandbox.url}/**`;
  await page.route(services, route => route.abort());
  return () => page.unroute(services);
}

/** Runs `step`, and waits until the response to a request that it causes has arrived. */
export async function withResponse(page: Page, url: RegExp, step: () => Promise<unknown>) {
  const [response] = await Promise.all([page.waitForResponse(url), step()]);
  return response;
}

/** The requests that the services have received whose path ends like this. */
export const requestsTo = async ({ control }: OpenedApp, end: string, method = 'POST') =>
  (await control.requests()).filter(one => one.method === method && one.path.endsWith(end));
