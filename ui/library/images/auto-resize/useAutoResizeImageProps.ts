import { useCallback, useEffect, useState } from "react";
import { fitImage, type ImageFit, type Size } from "./fitImage";
import { type ImageLoadEvent, naturalSizeOf } from "./naturalSizeOf";

/** What an image needs to fill the width of its box and be as high as its shape asks for. */
export function useAutoResizeImageProps({ style: { width, height } }: { style: Size }) {
  const [natural, setNatural] = useState<Size>({ width: 0, height: 0 });
  const [fit, setFit] = useState<ImageFit>({ height, resizeMode: "cover" });
  useEffect(
    () => setFit((current) => fitImage(natural, { width, height }, current)),
    [natural, width, height],
  );
  const onLoad = useCallback((event: ImageLoadEvent) => setNatural(naturalSizeOf(event)), []);
  return { ...fit, onLoad };
}
