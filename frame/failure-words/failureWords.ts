import type { failureFate } from "@quarvel/core/network";
import { text } from "./texts";

/**
 * What every room says of a change that has never left, or of which nobody knows what has become. Icon and place are the
 * room's own, and so are words that tell more.
 */
export const failureWords = (fate: Extract<ReturnType<typeof failureFate>, "unsent" | "unknown">) => ({
  title: text(`failureWords.${fate}.title`),
  text: text(`failureWords.${fate}.text`),
});
