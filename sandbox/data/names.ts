import type { Random } from '../core/random';

/** All names are generated from syllables. Any match with a real player is a coincidence. */
const surnames = [...'陆沈顾裴邵祁殷戚翟虞柏褚闵佟阮岑霍奚冉栾甄郗蔺苗桑芮'];
const given = [...'墨川屿舟砚朔聿陌岚澈弋峤昱珩烨霁禾璟骁渊翊澍恪桓栩峻皓泽轩晏'];

const starts = [
  '凯',
  '德',
  '罗',
  '马',
  '布',
  '塔',
  '维',
  '莱',
  '戴',
  '诺',
  '哈',
  '埃',
  '格',
  '杰',
  '皮',
  '赛',
];
const middles = ['尔', '里', '文', '斯', '伦', '卡', '米', '洛', '温', '佐', '兰', '弗'];
const ends = ['森', '特', '顿', '恩', '克', '斯', '洛', '尼', '德', '曼', '托', '拉'];
const latinStarts = [
  'Kel',
  'Dar',
  'Ro',
  'Mav',
  'Bren',
  'Ta',
  'Vel',
  'Lor',
  'Dax',
  'Nor',
  'Hal',
  'Es',
];
const latinEnds = [
  'don',
  'rick',
  'vin',
  'sky',
  'len',
  'mar',
  'tov',
  'reth',
  'wood',
  'lan',
  'quist',
  'ero',
];

const handleStarts = [
  'Nova',
  'Frost',
  'Zero',
  'Iron',
  'Moon',
  'Rapid',
  'Echo',
  'Drift',
  'Pixel',
  'Silent',
];
const handleEnds = [
  'fox',
  'wing',
  'byte',
  'leaf',
  'claw',
  'star',
  'fish',
  'jay',
  'bolt',
  'wolf',
  'rain',
];

export type PersonName = {
  firstName?: string;
  lastName: string;
  firstNameZhCn?: string;
  lastNameZhCn: string;
  /** Family name after the comma, as the leagues' lists have it. */
  customNameZhCn?: string;
  customName?: string;
};

export function chineseName(random: Random): PersonName {
  const name =
    random.pick(surnames) + random.pick(given) + (random.chance(0.7) ? random.pick(given) : '');
  return { lastName: 'Player', lastNameZhCn: name, customNameZhCn: name };
}

export function foreignName(random: Random): PersonName {
  const [first, last] = [0, 1].map(
    () =>
      random.pick(starts) + (random.chance(0.5) ? random.pick(middles) : '') + random.pick(ends),
  );
  const [firstName, lastName] = [0, 1].map(() => random.pick(latinStarts) + random.pick(latinEnds));
  return {
    firstName,
    lastName: lastName[0].toUpperCase() + lastName.slice(1),
    firstNameZhCn: first,
    lastNameZhCn: last,
    customNameZhCn: `${first},${last}`,
  };
}

export function gamerName(random: Random): PersonName {
  const handle = random.pick(handleStarts) + random.pick(handleEnds);
  return { ...chineseName(random), customName: handle, lastName: handle };
}

const nickStarts = [
  '追风',
  '半糖',
  '深夜',
  '佛系',
  '海边',
  '橘子',
  '隔壁',
  '南城',
  '奔跑的',
  '不熬夜的',
  '三分',
];
const nickEnds = [
  '少年',
  '阿宽',
  '射手',
  '老王',
  '豆豆',
  '球探',
  '教练',
  '咖啡',
  '掌柜',
  '小满',
  '大叔',
];

export const nickname = (random: Random, number: number): string =>
  random.pick(nickStarts) + random.pick(nickEnds) + (random.chance(0.4) ? String(number) : '');
