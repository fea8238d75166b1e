import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { ConnectedDevices, MobilityDevices } from "@quarvel/features/home-network/names";

async function ask<Answer>(route: string, ban: string): Promise<ServiceResult<Answer>> {
  const path = `/${appConfig.microServiceEndpoint}${route}`;
  const [error, answer] = await until(
    network.sendRequest<Answer>(appConfig.brenlowBaseUrl, path, { queryParams: { ban } }),
  );
  if (error) return [error, undefined];
  // An empty answer is a refusal, not a home without devices.
  return isRecord(answer.payload)
    ? [undefined, answer.payload]
    : [new Error("The answer was empty"), undefined];
}

export const getConnectedDevices = (ban: string) =>
  ask<ConnectedDevices>(API_ROUTES.DOMIVO.connectedDevices, ban);

export const getConnectedMobilityDevices = (ban: string) =>
  ask<MobilityDevices>(API_ROUTES.DOMIVO.connectedMobilityDevices, ban);
