import jsQR from 'jsqr';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { composer, madeUpMessage, messages, openRoom, say, tapChatLine } from './harness/chat';
import { confirm, fillAtRandom, findContest, openBuilder, openContest } from './harness/lineups';
import { drag } from './harness/mouse';
import { shoot } from './harness/openApp';
import { installApp, type StartOptions, startSecondPhone } from './harness/startApp';
import { button, launch, selectedTab, tab, words } from './harness/steps';
import { until } from './harness/waiting';

async function start(options: StartOptions) {
  const app = await installApp(options);
  const line = await tapChatLine(app.page);
  return { ...app, line };
}

async function sendEmoji(page: Page) {
  await button(page, '表情', true).click();
  await button(page, '发送表情2').click();
}

/** The content of the QR code in the lineup's snapshot. */
async function readQrCode(page: Page) {
  const uri = await page.locator('img[src^="data:image/png"]').first().getAttribute('src');
  const picture = Buffer.from(uri?.split(',')[1] ?? '', 'base64');
  const { data, info } = await sharp(picture)
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return jsQR(new Uint8ClampedArray(data), info.width, info.height)?.data;
}

test('two users talk with text, an emoji and a lineup, and continue after a lost connection', async () => {
  const app = await start({ user: people.demo });
  const { page, line } = app;
  const other = await startSecondPhone(app, people.administrator, { width: 430, height: 932 });
  await openRoom(other);

  await launch(app);
  await openRoom(page);
  await app.shoot('chat-empty');
  await say(page, ' <b>今晚</b>看 https://example.com/lineup 这套阵容怎么样？ ');
  await words(other, '<b>今晚</b>').waitFor();
  expect(await composer(page).inputValue()).toBe('');
  await sendEmoji(other);
  await button(page, '查看图片').waitFor();

  await composer(page).fill('还没写完');
  await line.cut();
  await words(page, '连接中...').waitFor();
  await say(other, '人呢？');
  line.reconnect();
  await words(page, '人呢？').waitFor();
  await button(page, '发送', true).click();
  await words(other, '还没写完').waitFor();
  expect(await messages(page).count()).toBe(4);
  expect(line.sent.filter(frame => frame.includes('userJoined'))).toHaveLength(2);
  await app.shoot('chat-room');

  await openBuilder(app, await findContest(app, '巅峰锦标赛'));
  await fillAtRandom(page);
  await confirm(page);
  await button(page, /分享|晒/).click();
  await button(page, '热聊区').click();
  await button(other, /的阵容$/).click();
  expect(await readQrCode(other)).toBe(`${app.sandbox.url}/web/get`);
  await button(other, '关闭图片').click();
  await app.shoot('chat-shared-lineup');
  await shoot(other, 'chat-other-window');
  await button(page, '返回').click();
  await words(page, '分享阵容').waitFor();
  await other.context().close();
  await app.close();
});

test('a guest reads but sends nothing, and broken messages do no harm', async () => {
  const app = await start({ os: 'android', viewport: { width: 320, height: 568 } });
  const { page, line } = app;
  await launch(app);
  await openRoom(page, '足球');
  await words(page, '足球热聊区').waitFor();
  line.deliver(Array.from({ length: 40 }, (_, number) => madeUpMessage(number)));
  const odd = { text: '怪', image: [], createdAt: {}, user: { name: {}, avatar: 5 } };
  for (const broken of [null, 'text', { text: '无名' }, [null, 5], odd]) line.deliver(broken);
  // An inline SVG that can't be encoded.
  const image = 'data:image/svg+xml;utf8,\ud800';
  line.deliver({ ...madeUpMessage(40), image, user: { _id: 1, name: '坏图', avatar: image } });
  line.deliver({ ...madeUpMessage(41), text: `最后一条${'w'.repeat(60)}` });
  await words(page, '最后一条').hover();
  await page.mouse.down(); // A long press opens the menu.
  await button(page, '复制').waitFor();
  await page.mouse.up();
  await button(page, '复制').click();
  await words(page, /复制(成功|失败)/).waitFor();

  await say(page, '你好');
  await words(page, '登录后才可以发言').waitFor();
  expect(await composer(page).inputValue()).toBe('你好');
  await sendEmoji(page);
  expect(line.sent.filter(frame => frame.startsWith('42'))).toEqual([
    expect.stringMatching(/^42\["userJoined",\{"roomName":"[\w-]*soccer"\}\]$/),
  ]);
  await tab(page, '第2页').click();
  await app.shoot('chat-emojis-320');

  await app.pressBack();
  await button(page, '收起表情').waitFor({ state: 'detached' });
  await composer(page).fill('字'.repeat(499));
  await composer(page).pressSequentially('abc');
  expect(await composer(page).inputValue()).toHaveLength(500);
  await app.shoot('chat-long-draft-320');
  const list = page.getByLabel('聊天记录');
  await drag(list, { y: 100 });
  expect(await list.evaluate(element => element.scrollTop)).toBeGreaterThan(50);

  expect(line.countSockets()).toBe(1);
  await app.pressBack();
  await composer(page).waitFor({ state: 'detached' });
  await until(page, () => line.countSockets() === 0);
  await app.close();
});

test("a contest's chat tab loads the room when pressed, and goes full screen and back", async () => {
  const app = await start({ user: people.demo });
  const { page, line } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  await openContest(app, contest);
  const chatTab = tab(page, '篮球热聊区');
  await chatTab.getByLabel('新功能').waitFor();
  await app.shoot('chat-tab-new');
  expect(line.sent).toEqual([]);

  await chatTab.click();
  await say(page, '这场有人参加吗？');
  await words(page, '这场有人参加吗？').waitFor();
  expect(await button(page, '创建阵容').count()).toBe(0);
  await button(page, '表情', true).click();
  await tab(page, '第1组表情').waitFor();
  await atRest(page);
  await drag(button(page, '发送表情3'), { x: -150 });
  await selectedTab(page, '第2页').waitFor();
  await app.shoot('chat-tab');
  await button(page, '收起表情').click();

  await button(page, '全屏聊天').click();
  await chatTab.waitFor({ state: 'detached' });
  await button(page, '缩小聊天').waitFor();
  await app.shoot('chat-full-screen');
  await button(page, '退出全屏').click();
  await button(page, '全屏聊天').waitFor();
  expect(await messages(page).count()).toBe(1);
  await tab(page, '真实比赛').click();
  await button(page, '创建阵容').waitFor();

  await openContest(app, contest);
  expect(await chatTab.getByLabel('新功能').count()).toBe(0);
  await app.close();
});
