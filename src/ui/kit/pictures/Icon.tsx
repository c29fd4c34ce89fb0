import FontAwesome from '@expo/vector-icons/FontAwesome';

/** A glyph of the Font Awesome set, by name, size and colour. */
export const Icon = FontAwesome;
