import { logger } from "@quarvel/core/logger";
import { delay, getErrorMessage, until } from "@quarvel/core/utils/pure";
import { captureView } from "@quarvel/platform/capture";
import { share } from "@quarvel/platform/share";
import type { RefObject } from "react";

/** Opens the share sheet with a picture of the view. */
export async function takeScreenshotAndShare(view: RefObject<unknown>): Promise<void> {
  // The button that asked for it has to let go first, or it is in the picture as pressed.
  await delay(100);
  const [failure, picture] = await until(captureView(view, { format: "png", quality: 0.9 }));
  if (failure) return logger.error(`View capture failed: ${getErrorMessage(failure)}`);
  const [refusal] = await until(share({ url: `data:image/png;base64,${picture}` }));
  if (refusal) logger.warn("Sharing a picture failed", getErrorMessage(refusal));
}
