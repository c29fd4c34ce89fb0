import { BindUserTypeMapping, SocialPlatform } from '@/foundation/codes/account';
import { text } from '../core/input';
import { badRequest, unauthorized } from '../core/problem';
import { route, under } from '../core/router';

const SERVICE_GRANT = 'client_credentials';
const REFRESH_GRANT = 'refresh_token';

/** Registration, sign-in, passwords and tokens. */
export const accountRoutes = under('/auth/api', [
  route('POST', '/oauth/token', 'none', ({ world, body }) => {
    if (body.grant_type === SERVICE_GRANT) {
      text(body.client_assertion, 'client_assertion', { max: 4000 });
      return world.tokens.forService();
    }
    if (body.grant_type !== REFRESH_GRANT) throw badRequest('不支持的授权方式');
    text(body.assertion, 'assertion', { max: 4000 });
    const tokens = world.tokens.renew(String(body.refresh_token));
    if (!tokens) throw unauthorized();
    return tokens;
  }),
  route('POST', '/phone/:phone/smsCodes', 'service', ({ world, params }) =>
    world.signIn.sendCode(params.phone),
  ),
  route('GET', '/phone/:phone/smsCodes/:code/validate', 'service', ({ world, params }) =>
    world.signIn.checkCode(params.phone, params.code),
  ),
  route('POST', '/login', 'service', ({ world, body }) =>
    world.tokens.forUser(world.signIn.login(body).id),
  ),
  route('POST', '/register', 'service', ({ world, body }) => {
    const { user, rewards } = world.signIn.register(body);
    return { ...world.tokens.forUser(user.id), ...rewards };
  }),
  route('PATCH', '/phones/bind', 'service', ({ world, body }) => {
    const { user, rewards } = world.signIn.bindPhone(body);
    return { ...world.tokens.forUser(user.id), ...rewards };
  }),
  route('PUT', '/password/reset', 'service', ({ world, body }) => world.signIn.resetPassword(body)),
  route('PATCH', '/users/signin', 'user', ({ world, user }) => world.signIn.daily(user)),
  route('PATCH', '/logout', 'user', ({ world, user }) => world.tokens.signOut(user.id)),
  ...[
    { path: '/wechatUsers', platform: SocialPlatform.Wechat },
    { path: '/qqUsers', platform: SocialPlatform.QQ },
    { path: '/weiboUsers', platform: SocialPlatform.Weibo },
  ].map(({ path, platform }) =>
    route('POST', path, 'user', ({ world, user, body }) =>
      world.signIn.bindSocial(user, { ...body, type: BindUserTypeMapping[platform] }),
    ),
  ),
]);
