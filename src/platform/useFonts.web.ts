import { useLayoutEffect } from 'react';
import type { FontFiles } from './useFonts';

/** A browser swaps a font in when it arrives, so the first render doesn't wait for the files. */
export function useFonts(files: FontFiles): boolean {
  useLayoutEffect(() => {
    const faces = Object.entries(files).map(
      ([family, url]) => new FontFace(family, `url("${url}")`, { display: 'block' }),
    );
    for (const face of faces) {
      document.fonts.add(face);
      face.load().catch(() => {}); // The styles name fallback fonts.
    }
    return () => {
      for (const face of faces) document.fonts.delete(face);
    };
  }, [files]);
  return true;
}
