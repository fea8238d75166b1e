/*
 * Requests the server's data for the menu, its list pages and the account status, all against
 * `appConfig.brenlowBaseUrl`. `until` turns a rejected request into an error in the first slot, so
 * these functions return failures and do not throw them. List pages answer null on failure, while
 * the other two hand back an error-first pair that state.ts unpacks.
 */
import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { MoreListPage, MoreTabData } from "./moreData";

const { GENERAL, TELLIRA } = API_ROUTES;
const TIMEOUT_MS = 10_000;

/**
 * A failed request and an answer without a payload both come out as null; the log tells them
 * apart, as the failure alone is written there.
 */
async function getListPage(route: string, failure: string): Promise<MoreListPage | null> {
  const [error, answer] = await until(network.sendRequest<MoreListPage>(appConfig.brenlowBaseUrl, route));
  if (!error) return answer.payload ?? null;
  logger.error(failure, error);
  return null;
}

export const getSettingsCards = () => getListPage(GENERAL.moreTabSettings, "Failed to load settings page ");

export const getPoliciesAndPermissionsCards = () =>
  getListPage(GENERAL.policiesAndPermissions, "Failed to load policies and permissions page ");

export const getGuestOptionsPage = () =>
  getListPage(GENERAL.guestOptions, "Failed to load guest options page ");

export async function getMoreTabData(): Promise<ServiceResult<MoreTabData | undefined>> {
  const [error, answer] = await until(
    network.sendRequest<MoreTabData | undefined>(appConfig.brenlowBaseUrl, GENERAL.moreTab, {
      timeout: TIMEOUT_MS,
    }),
  );
  if (error) return [new Error(`Error occured while getting more tab data: ${error}`), undefined];
  return [undefined, answer.payload];
}

export async function getTelliraAccountStatus(): Promise<ServiceResult<boolean | undefined>> {
  // The `then` stands inside `until`, so an error while reading `payload` takes the same path as a
  // failed request.
  const [error, isTelliraAccount] = await until(
    network
      .sendRequest<{ isTelliraAccount?: boolean }>(appConfig.brenlowBaseUrl, TELLIRA.telliraStatus, {
        timeout: TIMEOUT_MS,
      })
      .then(({ payload }) => payload.isTelliraAccount),
  );
  if (!error) return [undefined, isTelliraAccount];
  const message = `Error occurred while getting Tellira Account Status: ${error}`;
  logger.info(message);
  return [new Error(message), undefined];
}
