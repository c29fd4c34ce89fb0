/*
 * Renders the small HTML pages that open outside the app's own screens, all through `page`, which
 * wraps a title and a body in one shared layout. Bodies are joined from `paragraph` and `link`,
 * which escape what they are given. Fixed texts come from the `pages` table, while posts and news
 * are looked up in the `world` on each request. No route here asks for a token.
 */
import { File, Redirect } from '../core/http';
import { rowOf } from '../core/input';
import { found } from '../core/problem';
import { type Call, route } from '../core/router';
import { findArticle } from './news';

/**
 * Escapes by character code, so `<` becomes `&#60;`. Both kinds of quotes are covered, which makes
 * the result fit for attribute values as well as for text.
 */
const plain = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

/**
 * Escapes the title but inserts `body` as it is. Callers must therefore build the body from
 * `paragraph` and `link` and never pass raw text.
 */
const page = (title: string, body: string) =>
  new File(
    'text/html;charset=utf-8',
    `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${plain(title)}</title><style>
body{margin:0;padding:24px;font:16px/1.7 system-ui,sans-serif;color:#1f2230;background:#f6f7fd}
h1{font-size:22px}a,button{display:block;margin:16px 0;padding:12px 20px;border:0;border-radius:24px;
background:#2a6eff;color:#fff;font:inherit;text-align:center;text-decoration:none}
</style><h1>${plain(title)}</h1>${body}</html>`,
    'no-store',
  );

const paragraph = (text: string) => `<p>${plain(text)}</p>`;
const link = (href: string, text: string) => `<a href="${plain(href)}">${plain(text)}</a>`;

/** The landing page of a shared link. Its button opens the same route in the app. */
function openApp({ query }: Call) {
  // Hides the imported `route` inside this function. The value is encoded below so that its own
  // `?` and `&` stay within one parameter: `/a?b=1` becomes `%2Fa%3Fb%3D1`.
  const route = query.route ?? '';
  return page(
    'Zembrix',
    paragraph('在应用中打开') +
      link(`zembrix://go/share?route=${encodeURIComponent(route)}`, '打开应用'),
  );
}

/**
 * Keys are the last segment of the path: `rules` is served at `/web/rules`. A new row needs no new
 * route.
 */
const pages: Record<string, [title: string, body: string]> = {
  home: ['Zembrix', paragraph('每日范特西，组建你的梦之队。')],
  get: ['下载 Zembrix', paragraph('这里将提供安装包。')],
  ad: [
    '今夜活动',
    paragraph('参加今晚的竞赛，赢取金币。') +
      link('/web/rules', '活动规则') +
      link('/web/prizes', '奖品一览'),
  ],
  rules: ['活动规则', paragraph('每位用户每天可参加一次。') + link('/web/ad', '返回活动')],
  prizes: ['奖品一览', paragraph('金币、点券与实物奖品。') + link('/web/ad', '返回活动')],
  privacy: ['隐私条款', paragraph('本页面为本地开发环境的示例条款。')],
  invitation: ['邀请好友', paragraph('分享你的邀请码，与好友一起赢取点券。')],
  mall: ['积分商城', paragraph('外部积分商城的示例页面。') + link('/web/cup', '纪念水杯')],
  cup: ['纪念水杯', paragraph('3,000 金币') + link('/web/scarf', '再看看球迷围巾')],
  scarf: ['球迷围巾', paragraph('5,000 金币')],
};

/** Pages that the app shows in its web view, or that its shared links lead to. */
export const webPageRoutes = [
  route('GET', '/web/login', 'none', openApp),
  route('GET', '/web/invite', 'none', ({ query }) =>
    page(
      '加入 Zembrix',
      paragraph(`邀请码：${query.inviteCode ?? ''}`) + link('/web/get', '下载应用'),
    ),
  ),
  route('GET', '/web/autoLogin', 'none', () => new Redirect('/web/mall')),
  route('GET', '/web/:name', 'none', ({ params }) => {
    // A name without a row still gets a readable page that sends the user back to the app.
    const [title, body] = rowOf(pages, params.name) ?? ['页面不存在', paragraph('请返回应用。')];
    return page(title, body);
  }),
  route('GET', '/web/posts/:id', 'none', ({ world, params }) => {
    const { title, items } = world.forum.find(params.id);
    // Items without text add nothing, so they leave no empty paragraphs.
    return page(title, items.flatMap(({ text }) => (text ? paragraph(text) : [])).join(''));
  }),
  route('GET', '/web/news/:id', 'none', ({ world, params }) => {
    const { title = '', content = '' } = found(findArticle(world, params.id), '资讯不存在');
    return page(title, paragraph(content));
  }),
  route('GET', '/web/games/:id', 'none', () =>
    page('比赛详情', paragraph('外部比赛数据的示例页面。')),
  ),
  route('GET', '/weibo/callback', 'none', () =>
    page('微博授权', paragraph('授权完成，请返回应用。')),
  ),
];
