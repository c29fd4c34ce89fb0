import { Icon } from '../../pictures/Icon';

/** The chevron at the right end of a card's strip. */
export const Arrow = ({ color }: { color?: string }) => (
  <Icon name="angle-right" size={12} color={color} style={{ marginLeft: 5 }} />
);
