/** The colours of all generated artwork. */
export const night = {
  deep: '#12141D',
  ground: '#191C27',
  card: '#1F2230',
  raised: '#272B3D',
  line: '#31354C',
};
export const day = { ground: '#F6F7FD', card: '#FFFFFF', line: '#DEE2EB' };
export const quiet = { dark: '#505467', mid: '#6A6E86', soft: '#A3A6B9', pale: '#D4D5DD' };
export const mint = '#00ECBC';
export const blue = '#2A6EFF';
export const gold = '#FFC200';
export const sky = '#35CEFC';
export const coral = '#FF4833';
export const orange = '#FF8E00';
export const white = '#FFFFFF';

/** Materials, each with its tones from lit (upper left) to shaded (lower right). */
export const metal = { light: '#FFE27A', base: '#FFC200', shade: '#E59A00', deep: '#A96700' };
export const silver = { light: '#FFFFFF', base: '#D8DDE9', shade: '#AEB6CB', deep: '#7C859F' };
export const leather = { light: '#FFA04D', base: '#F47A20', shade: '#CF5A0C', deep: '#7A2F00' };

/** Lightens (`amount` above 0) or darkens (below 0) a `#RRGGBB` colour. */
export function tone(color: string, amount: number): string {
  const goal = amount > 0 ? 255 : 0;
  const part = Math.abs(amount);
  const channels = [1, 3, 5].map(i => Number.parseInt(color.slice(i, i + 2), 16));
  return `#${channels
    .map(c =>
      Math.round(c + (goal - c) * part)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** Perceived brightness from 0 to 1, used to choose dark or white text for a background. */
export function brightness(color: string): number {
  const [r, g, b] = [1, 3, 5].map(i => Number.parseInt(color.slice(i, i + 2), 16) / 255);
  return 0.299 * r + 0.587 * g + 0.114 * b;
}

/** Blends two colours. `share` is the weight of `over`, from 0 to 1. */
export function mix(under: string, over: string, share: number): string {
  const channel = (color: string, i: number) => Number.parseInt(color.slice(i, i + 2), 16);
  return `#${[1, 3, 5]
    .map(i => Math.round(channel(under, i) * (1 - share) + channel(over, i) * share))
    .map(c => c.toString(16).padStart(2, '0'))
    .join('')}`;
}
