import { logger } from "@quarvel/core/logger";
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { host } from "@quarvel/platform/host";

/** At start-up Android's native side finishes a sign-in that a phone call began. */
export async function handleIvrPushFlow(): Promise<void> {
  if (!IS_ANDROID) return;
  try {
    await new Promise<void>((done) => host.general.launchIvr(() => done()));
  } catch (error) {
    logger.error("Error while attempting to launch IVR:", error);
  }
}
