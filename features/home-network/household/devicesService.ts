import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { ConnectedDevices, MobilityDevices } from "@quarvel/features/home-network/names";
import { ownInternetAccounts } from "@quarvel/features/support/state";
import { withConfirmedHome } from "./confirmedThings";

/** A home may have nothing to tell. */
async function askHome(route: string, ban: string): Promise<ServiceResult<ConnectedDevices>> {
  const [error, home] = await ask<ConnectedDevices>(route, { queryParams: { ban } }, () => true);
  return error ? [error, undefined] : [undefined, withConfirmedHome(ban, home)];
}

export const getConnectedDevices = (ban: string) => askHome(API_ROUTES.DOMIVO.connectedDevices, ban);

export const getConnectedMobilityDevices = (ban: string): Promise<ServiceResult<MobilityDevices>> =>
  askHome(API_ROUTES.DOMIVO.connectedMobilityDevices, ban);

/** What is known of an account's devices, lines and profiles. One without home internet has no devices. */
export const getHome = (ban: string): Promise<ServiceResult<ConnectedDevices>> =>
  ownInternetAccounts().some((home) => home.ban === ban)
    ? getConnectedDevices(ban)
    : getConnectedMobilityDevices(ban);
