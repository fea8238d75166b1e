import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { getStatusCode, HttpStatusCode, network, RequestMethod } from "@quarvel/core/network";
import { getErrorMessage, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type {
  RingmoatSettingsStatus,
  RingmoatSettingsToggleId,
  RingmoatToggle,
} from "@quarvel/features/security/names";
import { sendResponseAnalytics } from "./reports";
import { isRingmoatSettingsCtns, type RingmoatSettingsAnswer, SuccessFlag } from "./ringmoat";

const { ringmoatSettingsToggles } = API_ROUTES.MSDB;

/** All settings of a line, as they are to be. */
interface RingmoatSettingsUpdate {
  ctn: string;
  toggles: RingmoatToggle[];
}

let chosenTimeoutMs: number | undefined;
/** The configuration's word at the first request holds until the app ends. */
export const togglesTimeoutMs = () =>
  (chosenTimeoutMs ??= Number(mobileConfigManager.getConfigValue("togglesTimeout")));

function failed(message: string, error = new Error(message)): ServiceResult<never> {
  logger.info(message);
  return [error, undefined];
}

/** The service answers one entry for each line, in the order in which it was asked. */
type SentSettings = Omit<RingmoatSettingsStatus, "ctn"> & { ctn?: string };

export async function getRingmoatSettings(ctns: string[]): Promise<ServiceResult<RingmoatSettingsAnswer>> {
  const withLine = (settings: SentSettings, index: number) => ({ ctn: ctns[index] ?? "", ...settings });
  if (ctns.length === 0) return failed("Could not send request to get ringmoat toggles due to missing CTNs");
  const [error, answer] = await until(
    network.sendRequest<{ ctns: SentSettings[] }>(appConfig.brenlowBaseUrl, ringmoatSettingsToggles, {
      queryParams: { ctns: ctns.join(",") },
      timeout: togglesTimeoutMs(),
    }),
  );
  if (!error && isRingmoatSettingsCtns(answer.payload))
    return [undefined, { ctns: answer.payload.ctns.map(withLine) }];
  const reason = error ? getErrorMessage(error) : "not the settings of any line";
  return failed(`Error occurred while getting ringmoat toggles: ${reason}`);
}

/** Sends all settings of a line; `changedId` is the one that the customer changed. */
export async function updateRingmoatSettings(
  body: RingmoatSettingsUpdate,
  changedId?: RingmoatSettingsToggleId,
): Promise<ServiceResult<string>> {
  const [error, answer] = await until(
    network.sendRequest<string>(appConfig.brenlowBaseUrl, ringmoatSettingsToggles, {
      requestMethod: RequestMethod.POST,
      bodyParams: body,
      parseResponseAsText: true,
      timeout: togglesTimeoutMs(),
    }),
  );
  if (error) {
    sendResponseAnalytics(SuccessFlag.Failure, body, changedId, getStatusCode(error) || undefined);
    return failed(`Error occurred while updating ringmoat toggles: ${getErrorMessage(error)}`, error);
  }
  if (answer.payload) sendResponseAnalytics(SuccessFlag.Success, body, changedId, HttpStatusCode.OK_200);
  return [undefined, answer.payload];
}
