type Length = number | string;

const isLength = (value: unknown): value is Length => typeof value === "number" || typeof value === "string";

/** The size that a style gives a picture, else the picture's own. */
export function getWidthAndHeight(
  style: object | null | undefined,
  defaultWidth: Length = 32,
  defaultHeight: Length = 32,
): { width: Length; height: Length } {
  const { width, height } = (style ?? {}) as { width?: unknown; height?: unknown };
  return {
    width: isLength(width) ? width : defaultWidth,
    height: isLength(height) ? height : defaultHeight,
  };
}
