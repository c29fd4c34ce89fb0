import { requestsTo } from './harness/network';
import { startApp } from './harness/startApp';
import { button, label, tab, words } from './harness/steps';

test('a guest rates a help page and reads the scoring that the operator has set', async () => {
  const config = { scoring: { kog: [['击杀', 4.5]] } };
  const app = await startApp({ viewport: { width: 320, height: 568 }, config });
  const { page } = app;
  await tab(page, '我的').click();
  await button(page, '用户指南').click();

  await button(page, '教程').click();
  await button(page, '跳过').click();

  await button(page, '名词解释').click();
  await label(page, '标签都是什么意思').click();
  await button(page, '已解决').click();
  await words(page, '感谢你的评价').waitFor();
  const sent = await requestsTo(app, '/feedbacks');
  expect(sent).toMatchObject([{ status: 200, body: { feedbacks: 'AboutTags: Smile 已解决: +1' } }]);

  await button(page, '返回').click();
  await label(page, '电竞规则').click();
  await label(page, '王者荣耀评分规则').click();
  await words(page, '击杀 x 4.5').waitFor();
  await button(page, '更多建议反馈').scrollIntoViewIfNeeded();
  await app.shoot('help-scoring');
  await label(page, '回到顶部').click();
  await page.getByLabel('回到顶部').waitFor({ state: 'detached' });
  await app.close();
});
