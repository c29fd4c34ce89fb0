import { circle, corners, polygon, rect, star } from '../svg.ts';

/** Flags with coordinates from -45 to 45, simplified to stay legible at icon size. */
const down = (...colors: string[]) =>
  colors
    .map((fill, i) =>
      rect(-45 + (i * 90) / colors.length, -45, 90 / colors.length + 0.3, 90, { fill }),
    )
    .join('');
const across = (...colors: string[]) =>
  colors
    .map((fill, i) =>
      rect(-45, -45 + (i * 90) / colors.length, 90, 90 / colors.length + 0.3, { fill }),
    )
    .join('');
const cross = (ground: string, arms: string, line?: string, x = -12) =>
  across(ground) +
  rect(x - 10, -45, 20, 90, { fill: arms }) +
  rect(-45, -20, 90, 20, { fill: arms }) +
  (line ? rect(x - 5, -45, 10, 90, { fill: line }) + rect(-45, -15, 90, 10, { fill: line }) : '');
const disc = (fill: string, r = 12, y = -12) => circle(0, y, r, { fill });
const W = '#FFFFFF';

/** Code, ring colour and flag. */
export const flags: Record<string, readonly [ring: string, flag: string]> = {
  ARG: ['#6CACE4', across('#6CACE4', W, '#6CACE4') + disc('#FFB81C', 8, -4)],
  AUS: [
    '#00247D',
    across('#00247D') +
      star(-14, -14, 11, { fill: W }, 7) +
      star(16, -22, 6, { fill: W }, 7) +
      star(24, -4, 6, { fill: W }, 7),
  ],
  BEL: ['#C8102E', down('#1B1B1F', '#FDDA24', '#EF3340')],
  BRA: [
    '#009739',
    across('#009739') +
      polygon(
        [
          [0, -38],
          [38, -8],
          [0, 22],
          [-38, -8],
        ],
        { fill: '#FEDD00' },
      ) +
      disc('#012169', 13, -9),
  ],
  COL: [
    '#003893',
    rect(-45, -45, 90, 45, { fill: '#FCD116' }) +
      rect(-45, -8, 90, 26, { fill: '#003893' }) +
      rect(-45, 16, 90, 30, { fill: '#CE1126' }),
  ],
  CRC: ['#002B7F', across('#002B7F', W, '#CE1126', '#CE1126', W, '#002B7F')],
  CRO: [
    '#171796',
    across('#FF2A2A', W, '#171796') +
      [0, 1, 2, 3, 4, 5, 6, 7, 8]
        .map(i =>
          rect(-13.5 + (i % 3) * 9, -30 + Math.floor(i / 3) * 9, 9, 9, {
            fill: i % 2 ? W : '#E2001A',
          }),
        )
        .join(''),
  ],
  DEN: ['#C8102E', cross('#C8102E', W)],
  EGY: ['#1B1B1F', across('#CE1126', W, '#1B1B1F') + disc('#C09300', 8, -3)],
  ENG: [
    '#CE1124',
    across(W) +
      rect(-8, -45, 16, 90, { fill: '#CE1124' }) +
      rect(-45, -18, 90, 16, { fill: '#CE1124' }),
  ],
  ESP: [
    '#AA151B',
    rect(-45, -45, 90, 90, { fill: '#C60B1E' }) + rect(-45, -23, 90, 40, { fill: '#FFC400' }),
  ],
  FRA: ['#0055A4', down('#0055A4', W, '#EF4135')],
  GER: ['#1B1B1F', across('#1B1B1F', '#DD0000', '#FFCE00')],
  IRN: ['#239F40', across('#239F40', W, '#DA0000') + disc('#DA0000', 7, -4)],
  ISL: ['#02529C', cross('#02529C', W, '#DC1E35')],
  JPN: ['#BC002D', across(W) + disc('#BC002D', 18, -10)],
  KOR: [
    '#0047A0',
    across(W) +
      disc('#CD2E3A', 17, -10) +
      polygon(
        [
          [-17, -10],
          [17, -10],
          [12, 2],
          [0, 7],
          [-12, 2],
        ],
        { fill: '#0047A0' },
      ) +
      [-32, 32].map(x => rect(x - 4, -24, 8, 26, { fill: '#1B1B1F' })).join(''),
  ],
  KSA: [
    '#006C35',
    across('#006C35') +
      rect(-24, -6, 48, 4, { fill: W, rx: 2 }) +
      [-20, -8, 4, 16].map(x => rect(x, -24, 5, 12, { fill: W, rx: 2 })).join(''),
  ],
  MAR: [
    '#C1272D',
    across('#C1272D') + star(0, -10, 19, { fill: 'none', stroke: '#006233', 'stroke-width': 5 }),
  ],
  MEX: ['#006847', down('#006847', W, '#CE1126') + disc('#8C5A2B', 8)],
  NGA: ['#008751', down('#008751', W, '#008751')],
  PAN: [
    '#005293',
    across(W) +
      rect(0, -45, 45, 40, { fill: '#D21034' }) +
      rect(-45, -5, 45, 50, { fill: '#005293' }) +
      star(-20, -22, 9, { fill: '#005293' }) +
      star(22, 8, 9, { fill: '#D21034' }),
  ],
  PER: ['#D91023', down('#D91023', W, '#D91023')],
  POL: ['#DC143C', across(W, '#DC143C')],
  POR: [
    '#006600',
    rect(-45, -45, 38, 90, { fill: '#006600' }) +
      rect(-7, -45, 52, 90, { fill: '#E2001A' }) +
      circle(-7, -10, 12, { fill: '#FFE000' }) +
      circle(-7, -10, 6, { fill: W }),
  ],
  RUS: ['#0039A6', across(W, '#0039A6', '#D52B1E')],
  SEN: ['#00853F', down('#00853F', '#FDEF42', '#E31B23') + star(0, -10, 11, { fill: '#00853F' })],
  SRB: ['#0C4076', across('#C6363C', '#0C4076', W) + disc(W, 8, -10)],
  SUI: [
    '#D52B1E',
    across('#D52B1E') + rect(-6, -30, 12, 38, { fill: W }) + rect(-19, -17, 38, 12, { fill: W }),
  ],
  SWE: ['#006AA7', cross('#006AA7', '#FECC00')],
  TUN: [
    '#E70013',
    across('#E70013') +
      disc(W, 18, -10) +
      circle(0, -10, 12, { fill: '#E70013' }) +
      circle(4, -10, 10, { fill: W }) +
      star(5, -10, 7, { fill: '#E70013' }),
  ],
  URU: [
    '#0038A8',
    across(W, '#0038A8', W, '#0038A8', W, '#0038A8', W) +
      rect(-45, -45, 40, 38, { fill: W }) +
      corners(8, 15, -23, -24)
        .map(([x, y]) => circle(x, y, 3, { fill: '#FCD116' }))
        .join('') +
      circle(-23, -24, 9, { fill: '#FCD116' }),
  ],
};
