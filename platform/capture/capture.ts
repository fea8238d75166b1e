import type { RefObject } from "react";
import { captureRef } from "react-native-view-shot";
import type { CaptureOptions } from "./types";

/** A picture of what the view shows, as base64. */
export function captureView(
  ref: RefObject<unknown>,
  { format = "png", quality = 1 }: CaptureOptions = {},
): Promise<string> {
  return captureRef(ref, { format, quality, result: "base64" });
}
