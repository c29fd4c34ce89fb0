import { Icon } from '../../pictures/Icon';

/** At the end of whatever leads on. */
export const Arrow = ({ color }: { color?: string }) => (
  <Icon name="angle-right" size={12} color={color} style={{ marginLeft: 5 }} />
);
