/*
 * Draws an element of the page onto a canvas with html2canvas, which is loaded on demand, and
 * returns the image as bare base64.
 */
import type { RefObject } from "react";
import type { CaptureOptions } from "./types";

export async function captureView(
  ref: RefObject<unknown>,
  { format = "png", quality = 1 }: CaptureOptions = {},
): Promise<string> {
  if (!(ref.current instanceof HTMLElement)) throw new Error("The view is not on the screen");
  const { default: html2canvas } = await import("html2canvas");
  const canvas = await html2canvas(ref.current, { useCORS: true, logging: false });
  const url = canvas.toDataURL(format === "jpg" ? "image/jpeg" : "image/png", quality);
  // A data URL has its type before the first comma and the base64 after it.
  return url.slice(url.indexOf(",") + 1);
}
