type Size = { width: number; height: number };

export type SizeLimits = { maxWidth: number; maxHeight: number };

/** The largest size of the same proportions that keeps both limits. Never enlarges. */
export function fitWithin({ width, height }: Size, { maxWidth, maxHeight }: SizeLimits): Size {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return {
    width: Math.max(1, Math.round(width * scale)),
    height: Math.max(1, Math.round(height * scale)),
  };
}
