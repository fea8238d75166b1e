import type { ImageLimits } from "./types";

/** The largest size within the limits that keeps the picture's form; never larger than it is. */
export function fittedSize(
  { width, height }: { width: number; height: number },
  { maxWidth = width, maxHeight = height }: ImageLimits,
) {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
