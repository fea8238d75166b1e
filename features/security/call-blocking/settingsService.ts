import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { getStatusCode, HttpStatusCode, network, RequestMethod, tell } from "@quarvel/core/network";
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

/** Where they name no line, they stand in the order in which the lines were asked for. */
type SentSettings = Omit<RingmoatSettingsStatus, "ctn"> & { ctn?: string };

async function ask(ctns: string[]): Promise<ServiceResult<SentSettings[]>> {
  const [error, answer] = await until(
    network.sendRequest<{ ctns: SentSettings[] }>(appConfig.brenlowBaseUrl, ringmoatSettingsToggles, {
      queryParams: { ctns: ctns.join(",") },
      timeout: togglesTimeoutMs(),
    }),
  );
  if (error) return [error, undefined];
  return isRingmoatSettingsCtns(answer.payload)
    ? [undefined, answer.payload.ctns]
    : [new Error("not the settings of any line"), undefined];
}

const withLines = (ctns: string[], settings: SentSettings[]): RingmoatSettingsStatus[] =>
  settings.map((each, index) => ({ ctn: ctns[index] ?? "", ...each }));

/** One line that the customer may not read has all of them refused, and one that is missing moves up the others. */
const hidesLines = (ctns: string[], [error, settings]: ServiceResult<SentSettings[]>): boolean =>
  error ? getStatusCode(error) === 403 : settings.length < ctns.length && settings.some(({ ctn }) => !ctn);

export async function getRingmoatSettings(ctns: string[]): Promise<ServiceResult<RingmoatSettingsAnswer>> {
  if (ctns.length === 0) return failed("Could not send request to get ringmoat toggles due to missing CTNs");
  const result = await ask(ctns);
  if (ctns.length > 1 && hidesLines(ctns, result)) {
    const answers = await Promise.all(ctns.map((ctn) => getRingmoatSettings([ctn])));
    const known = answers.flatMap(([, answer]) => answer?.ctns ?? []);
    if (known.length > 0) return [undefined, { ctns: known }];
  }
  const [error, settings] = result;
  return error
    ? failed(`Error occurred while getting ringmoat toggles: ${getErrorMessage(error)}`)
    : [undefined, { ctns: withLines(ctns, settings) }];
}

/** Sends all settings of a line; `changedId` is the one that the customer changed. */
export async function updateRingmoatSettings(
  body: RingmoatSettingsUpdate,
  changedId?: RingmoatSettingsToggleId,
): Promise<ServiceResult<unknown>> {
  const [error, answer] = await tell(ringmoatSettingsToggles, {
    requestMethod: RequestMethod.POST,
    bodyParams: body,
    timeout: togglesTimeoutMs(),
  });
  if (error) {
    sendResponseAnalytics(SuccessFlag.Failure, body, changedId, getStatusCode(error) || undefined);
    return failed(`Error occurred while updating ringmoat toggles: ${getErrorMessage(error)}`, error);
  }
  if (answer) sendResponseAnalytics(SuccessFlag.Success, body, changedId, HttpStatusCode.OK_200);
  return [undefined, answer];
}
