import type { ImageLoadEvent as NativeLoadEvent } from "react-native";
import type { Size } from "./fitImage";

export type ImageLoadEvent = Pick<NativeLoadEvent, "nativeEvent">;

/** Phones tell the size of a loaded image, browsers hand over the image itself. */
export function naturalSizeOf({ nativeEvent }: ImageLoadEvent): Size {
  const { source, target } = nativeEvent as Partial<{ source: Size; target: HTMLImageElement }>;
  if (source) return { width: source.width, height: source.height };
  return { width: target?.naturalWidth ?? 0, height: target?.naturalHeight ?? 0 };
}
