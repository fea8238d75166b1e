import { getImageUriFromSource } from "@quarvel/ui/design-system/media";
import { Image, type ImageLoadEvent, type ImageSourcePropType } from "react-native";
import type { Size } from "./fitImage";

/** Phones know the size of a picture that came with the app before they draw it. */
export const packagedSize = (source?: ImageSourcePropType): Size | undefined =>
  typeof source === "number" ? Image.resolveAssetSource(source) : undefined;

/** Phones tell the size of a picture that has loaded; browsers must be asked for it. */
export function readNaturalSize(
  { nativeEvent }: Pick<ImageLoadEvent, "nativeEvent">,
  source: ImageSourcePropType | undefined,
  onSize: (size: Size) => void,
): void {
  const loaded: Size | undefined = nativeEvent.source;
  const uri = source && getImageUriFromSource(source);
  if (loaded) onSize({ width: loaded.width, height: loaded.height });
  else if (uri) Image.getSize(uri, (width, height) => onSize({ width, height }));
}
