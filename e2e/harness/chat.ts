import type { Page, WebSocketRoute } from 'playwright-core';
import { button, restart, tab } from './steps';

export const composer = (page: Page) =>
  page.getByPlaceholder('说点什么...').filter({ visible: true });

export const messages = (page: Page) => page.getByLabel('聊天记录').getByRole('listitem');

export async function openRoom(page: Page, group = '篮球') {
  await tab(page, '社区').click();
  await button(page, group, true).click();
  await composer(page).waitFor();
}

export async function say(page: Page, text: string) {
  await composer(page).fill(text);
  await button(page, '发送', true).click();
}

/** A proxy between the page and the chat server. It reloads the page, so call it first. */
export async function tapChatLine(page: Page) {
  const open = new Map<WebSocketRoute, WebSocketRoute>();
  const sent: string[] = [];
  let isCut = false;
  await page.routeWebSocket(/socket\.io/, client => {
    if (isCut) return client.close();
    const server = client.connectToServer();
    open.set(client, server);
    client.onMessage(frame => {
      sent.push(String(frame));
      server.send(frame);
    });
    client.onClose(() => open.delete(client) && server.close());
  });
  await restart(page);

  return {
    sent,
    countSockets: () => open.size,
    /** Delivers a "message" event that the sandbox would never send. */
    deliver(content: unknown) {
      for (const client of open.keys()) client.send(`42${JSON.stringify(['message', content])}`);
    },
    async cut() {
      isCut = true;
      const ends = [...open].flat();
      open.clear();
      for (const end of ends) await end.close();
    },
    reconnect() {
      isCut = false;
    },
  };
}

export const madeUpMessage = (number: number) => ({
  _id: `made-up-${number}`,
  text: `第${number}条${'，今晚就按这个思路来'.repeat(number % 4)}`,
  createdAt: new Date(Date.now() - 3_600_000 + number * 1000).toISOString(),
  user: { _id: 9000 + (number % 7), name: `球迷${number % 7}`, avatar: '' },
});
