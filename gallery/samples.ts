/** Long texts, to check truncation and wrapping. */
export const longName = '拉斯维加斯金色骑士长得写不下的球队名字与它的全部球迷';
export const paragraph =
  '阵容提交后，在第一场比赛开始之前都可以修改。比赛开始后，只能替换尚未开赛的球员；超过工资帽的阵容不能提交。';

export const nothing = () => undefined;

/** A picture of given proportions that needs no network. */
export const picture = (width: number, height: number, color = '#2A6EFF') =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="40%" r="${Math.min(width, height) / 5}" fill="#fff8"/><ellipse cx="50%" cy="100%" rx="${width / 3}" ry="${height / 3}" fill="#fff8"/></svg>`,
  )}`;

export const avatars = ['#2A6EFF', '#00BA6B', '#FF8E00', '#F34242', '#6A6E86', '#00ECBC'].map(
  color => ({ avatarUrl: picture(80, 80, color) }),
);
