/*
 * Defines the tab bar's icons and their two states. Each icon is split into layers that carry no
 * paint of their own, so they inherit fill and stroke from the group that the drawing functions
 * wrap around them. A colour set inside a layer would override both states.
 */
import { blue, mint, white } from './palette.ts';
import { at, circle, group, path, stroke } from './svg.ts';

/** The fill, outline and accent of a tab icon, in a 24 × 24 box. */
type Tab = { body: string; line: string; accent: string };

const bubble =
  'M6 3h12.5a3 3 0 0 1 3 3v8.5a3 3 0 0 1-3 3H12.5L7.5 21.5v-4H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3z';
const plate = 'M7 3.5H22L18.3 17.5H3.3z';
const person = 'M3 21.3c.6-5 4.2-7.3 9-7.3s8.4 2.3 9 7.3z';
const podium = 'M8.5 21.3V7.7a1.5 1.5 0 0 1 1.5-1.5h5.5v15.1z';
const whistle = 'M10 8h11.8v4.6h-5.4A6.6 6.6 0 1 1 10 8z';

/**
 * Built once at import, which works because no layer uses a gradient or clip tied to a single
 * picture. body and line share path data so that the fill matches the outline; in `my`, the side
 * steps are in line alone and stay unfilled.
 */
export const tabs = {
  lobby: {
    body: path(whistle),
    line: path(whistle) + circle(10, 14.6, 2.3),
    accent: path('M3.3 6.5L4.8 8M7 3.5l.8 2M11.5 2.8l-.3 2'),
  },
  my: {
    body: path(podium),
    line: path(`${podium}M8.5 13.2H2.5v8.1h6M15.5 10.8h6v10.5h-6`),
    accent: path('M10.8 10.3l1.6-1v6.2'),
  },
  community: {
    body: path(bubble),
    line: path(bubble),
    accent: path('M7.7 9.8c.8 4.4 8.3 4.4 9.1 0z'),
  },
  fantasy: {
    body: path(plate),
    line: path(plate),
    accent: path('M10.5 14.3l1.7-7.3h5.3M11.3 10.7h4.3M5 21h10.5'),
  },
  me: {
    body: circle(12, 7.6, 4.6) + path(person),
    line: circle(12, 7.6, 4.6) + path(person),
    accent: path('M9.7 7.2a2.5 2.5 0 0 1 2.3-2.3'),
  },
} satisfies Record<string, Tab>;

export const inactiveTab = ({ line, accent }: Tab) => group(stroke('#6A6E86', 1.7), line, accent);
/**
 * The fill goes first and slightly down to the right, so the white outline lies over it and a
 * sliver of blue shows beside it. The inactive form leaves body out.
 */
export const activeTab = ({ body, line, accent }: Tab) =>
  at(0.9, 0.7, 1, group({ fill: blue }, body)) +
  group(stroke(white, 1.7), line) +
  group(stroke(mint, 1.9), accent);
