import { useState } from "react";
import type { ImageSourcePropType } from "react-native";

/** What of a picture is on the screen; it only ever moves on, also when a new address comes. */
export const FallbackState = { NONE: 0, LOCAL_SOURCE: 1, INTERNAL_SVG: 2 } as const;
export type FallbackState = (typeof FallbackState)[keyof typeof FallbackState];

export function usePictureFallback(localSource?: ImageSourcePropType, onError?: () => void) {
  const [state, setState] = useState<FallbackState>(FallbackState.NONE);
  return {
    state,
    onMainError: () => {
      onError?.();
      setState(localSource ? FallbackState.LOCAL_SOURCE : FallbackState.INTERNAL_SVG);
    },
    onLocalError: () => setState(FallbackState.INTERNAL_SVG),
  };
}
