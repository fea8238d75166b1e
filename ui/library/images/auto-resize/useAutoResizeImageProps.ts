import { useEffect, useState } from "react";
import type { ImageLoadEvent, ImageSourcePropType } from "react-native";
import { fitImage, type ImageFit, type Size } from "./fitImage";
import { readNaturalSize } from "./readNaturalSize";

type AutoResizeOptions = {
  style: Size;
  /** What the image shows: browsers do not tell its size otherwise. */
  source?: ImageSourcePropType;
};

/** What an image needs to fill the width of its box and be as high as its shape asks for. */
export function useAutoResizeImageProps({ style: { width, height }, source }: AutoResizeOptions) {
  const [natural, setNatural] = useState<Size>({ width: 0, height: 0 });
  const [fit, setFit] = useState<ImageFit>({ height, resizeMode: "cover" });
  useEffect(
    () => setFit((current) => fitImage(natural, { width, height }, current)),
    [natural, width, height],
  );
  const onLoad = (event: Pick<ImageLoadEvent, "nativeEvent">) => readNaturalSize(event, source, setNatural);
  return { ...fit, onLoad };
}
