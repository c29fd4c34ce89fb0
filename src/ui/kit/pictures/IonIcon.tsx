import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

type Glyph = ComponentProps<typeof Ionicons>['name'];
type Props = Omit<ComponentProps<typeof Ionicons>, 'name'> & { name: Glyph | `ios-${Glyph}` };

/** A glyph of the Ionicons set. The installed set has dropped the "ios-" in front of the names. */
export function IonIcon({ name, ...rest }: Props) {
  return <Ionicons name={name.replace(/^ios-/, '') as Glyph} {...rest} />;
}
