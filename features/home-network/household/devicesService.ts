import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import type { ConnectedDevices, MobilityDevices } from "@quarvel/features/home-network/names";

/** A home may have nothing to tell. */
const askHome = <Answer extends object>(route: string, ban: string) =>
  ask<Answer>(route, { queryParams: { ban } }, () => true);

export const getConnectedDevices = (ban: string) =>
  askHome<ConnectedDevices>(API_ROUTES.DOMIVO.connectedDevices, ban);

export const getConnectedMobilityDevices = (ban: string) =>
  askHome<MobilityDevices>(API_ROUTES.DOMIVO.connectedMobilityDevices, ban);
