import { useFonts as useExpoFonts } from 'expo-font';

/** Font files, as `require` returns them, by family name. */
export type FontFiles = Record<string, number | string>;

/** Loads the fonts once. Returns whether text may be rendered, with them or after they failed. */
export function useFonts(files: FontFiles): boolean {
  const [isLoaded, error] = useExpoFonts(files);
  return isLoaded || error !== null;
}
