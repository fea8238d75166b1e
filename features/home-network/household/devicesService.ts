import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { ConnectedDevices, MobilityDevices } from "@quarvel/features/home-network/names";

/** The back end's lists come with gaps, which no screen should have to know. */
function withoutGaps<Answer extends object>(answer: Answer): Answer {
  const entries = Object.entries(answer).map(([key, value]) => [
    key,
    Array.isArray(value) ? value.filter(Boolean) : value,
  ]);
  return Object.fromEntries(entries);
}

async function ask<Answer extends object>(route: string, ban: string): Promise<ServiceResult<Answer>> {
  const path = `/${appConfig.microServiceEndpoint}${route}`;
  const [error, answer] = await until(
    network.sendRequest<Answer>(appConfig.brenlowBaseUrl, path, { queryParams: { ban } }),
  );
  if (error) return [error, undefined];
  // An empty answer is a refusal, not a home without devices.
  return isRecord(answer.payload)
    ? [undefined, withoutGaps(answer.payload)]
    : [new Error("The answer was empty"), undefined];
}

export const getConnectedDevices = (ban: string) =>
  ask<ConnectedDevices>(API_ROUTES.DOMIVO.connectedDevices, ban);

export const getConnectedMobilityDevices = (ban: string) =>
  ask<MobilityDevices>(API_ROUTES.DOMIVO.connectedMobilityDevices, ban);
