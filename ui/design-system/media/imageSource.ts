import { Image, type ImageSourcePropType } from "react-native";

/** A query after the ending hides it: such an address is loaded as a raster image. */
export const isSvg = ({ uri }: { uri: string }) => uri.toLowerCase().endsWith(".svg");

/** The address under which the platform serves a picture that is built in. */
export function getImageUriFromSource(source: ImageSourcePropType | string): string | undefined {
  if (typeof source === "string") return source;
  if (typeof source === "object" && "uri" in source) return source.uri;
  return Image.resolveAssetSource(source)?.uri;
}
