import { appConfig, MOBILE_CONFIG_PATH } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, network } from "@quarvel/core/network";
import { isRecord, until } from "@quarvel/core/utils/pure";
import type { MobileConfiguration } from "./defaultConfigurations";
import { mobileConfigManager } from "./mobileConfigManager";

/** Asks for the remote configuration once; until it comes, and if it never does, the built-in values hold. */
export const mobileConfigModule = {
  /** For those who cannot decide on the built-in values: settles when the answer is there. */
  ready: Promise.resolve(),

  init(): Promise<void> {
    mobileConfigModule.ready = load();
    return mobileConfigModule.ready;
  },
};

async function load(): Promise<void> {
  const [error, answer] = await until(
    network.sendRequest<Partial<MobileConfiguration>>(appConfig.brenlowBaseUrl, MOBILE_CONFIG_PATH, {
      outlivesSession: true,
    }),
  );
  if (error) return logger.error("mobileConfigModule.init failed", getErrorCode(error, "CONFIG"));
  if (isRecord(answer.payload)) mobileConfigManager.update(answer.payload);
}
