import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { ConnectedDevices, MobilityDevices } from "@quarvel/features/home-network/names";
import { ownInternetAccounts } from "@quarvel/features/support/state";

/** A home may have nothing to tell. */
const askHome = <Answer extends object>(route: string, ban: string) =>
  ask<Answer>(route, { queryParams: { ban } }, () => true);

export const getConnectedDevices = (ban: string) =>
  askHome<ConnectedDevices>(API_ROUTES.DOMIVO.connectedDevices, ban);

export const getConnectedMobilityDevices = (ban: string) =>
  askHome<MobilityDevices>(API_ROUTES.DOMIVO.connectedMobilityDevices, ban);

/** What is known of an account's devices, lines and profiles. One without home internet has no devices. */
export const getHome = (ban: string): Promise<ServiceResult<ConnectedDevices>> =>
  ownInternetAccounts().some((home) => home.ban === ban)
    ? getConnectedDevices(ban)
    : getConnectedMobilityDevices(ban);
