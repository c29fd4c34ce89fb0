import createIconSet from '@expo/vector-icons/createIconSet';
import glyphs from './iconGlyphs.json';

/**
 * A glyph of the Font Awesome set, by name, size and colour. The app ships only the glyphs listed
 * in `art/iconNames.ts`: add a missing name there.
 */
export const Icon = createIconSet(glyphs, 'Icons', require('@/assets/fonts/Icons.ttf'));
