import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { MASK } from "@quarvel/core/secrets";
import { getErrorMessage, TimeInMs } from "@quarvel/core/utils/pure";
import { isAndroid, isIos } from "@quarvel/platform/device";
import { setupEsim as installPlan } from "@quarvel/platform/esim";
import { host } from "@quarvel/platform/host";
import { within } from "./timeLimit";

const OVERRIDE_DELAY_MS = 2000;
const TOKEN_LIMIT_MS = 10 * TimeInMs.SECOND;

/** Has the phone install the eSIM; answers whether it did. */
export async function setupEsim(activationCode: string): Promise<boolean> {
  const override = appConfig.isStoreBuild
    ? undefined
    : appConfig.tryQuarvelConfig?.eSIMInstallationSuccessOverride;
  if (override !== undefined) {
    await new Promise((done) => setTimeout(done, OVERRIDE_DELAY_MS));
    return override;
  }
  const [, address = "", matchingId] = activationCode.split("$");
  const plan = isIos ? { address, matchingId } : { address: "", confirmationCode: activationCode };
  logger.info("Activating eSIM");
  try {
    return await installPlan(plan);
  } catch (error) {
    // The phone's own words may repeat what it was given.
    const message = [activationCode, matchingId].reduce<string>(
      (words, secret) => (secret ? words.replaceAll(secret, MASK) : words),
      getErrorMessage(error),
    );
    logger.error("setupEsim failed with error", message);
    return false;
  }
}

/** Shows the trial service that a real phone asks; an empty text if the phone can't. */
export async function getDeviceCheckToken(): Promise<string> {
  try {
    return await within(TOKEN_LIMIT_MS, requestToken());
  } catch (error) {
    logger.error("getDeviceCheckToken failed", getErrorMessage(error));
    return "";
  }
}

async function requestToken(): Promise<string> {
  if (isAndroid) {
    logger.info("calling prepareDeviceTokenProvider");
    await host.trial.prepareDeviceTokenProvider();
  }
  logger.info("Device Check provider created");
  const token = await host.trial.getDeviceToken();
  logger.info("Device Check Token received");
  return token;
}
