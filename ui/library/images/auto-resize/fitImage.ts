export type Size = { width: number; height: number };

export type ImageFit = { height: number; resizeMode: "cover" | "contain" };

/** How an image of that natural size lies in its box. While it is shown its height only grows. */
export function fitImage(natural: Size, box: Size, current: ImageFit): ImageFit {
  if (!natural.width || !natural.height) return { ...current, height: box.height };
  const scaledHeight = (box.width * natural.height) / natural.width;
  return {
    height: Math.max(scaledHeight, current.height),
    resizeMode: scaledHeight < box.height ? "cover" : "contain",
  };
}
