import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network, type QueryParams, servicePath } from "@quarvel/core/network";
import { getErrorMessage, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { type CardNode, readCard, recordOf, textOf } from "@quarvel/frame/adaptive-cards";

export interface TroubleshootAnswer {
  card: CardNode;
  olSessionId?: string;
  /** Only the text "false" says that the flow goes on. */
  processingRules?: { flowComplete?: unknown };
  /** A visit that has just been booked. */
  exportToCalendar?: { startDate?: string; endDate?: string };
}

/** An action can book a visit or restart a gateway, so only the first card is asked for again without the customer. */
export async function getTroubleshootCard(
  query: Record<string, unknown>,
): Promise<ServiceResult<TroubleshootAnswer>> {
  const request = network.sendRequest<unknown>(
    appConfig.brenlowBaseUrl,
    servicePath(API_ROUTES.DOMIVO.troubleShoot),
    { queryParams: asQuery(query), getResponseHeaders: true, isChange: "olSessionId" in query },
  );
  const result = await until(request.then(({ payload }) => readAnswer(payload)));
  if (result[0]) logger.info(`Error occured while get troubleshoot data: ${getErrorMessage(result[0])}`);
  return result;
}

const asQuery = (fields: Record<string, unknown>): QueryParams =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, textOf(value) ?? JSON.stringify(value)]),
  );

function readAnswer(payload: unknown): TroubleshootAnswer {
  const sent = recordOf(payload);
  const card = readCard(sent?.adaptiveCard ?? sent);
  if (!sent || !card?.body?.length) throw new Error("The answer holds no card");
  const visit = recordOf(sent.exportToCalendar);
  return {
    card,
    olSessionId: textOf(sent.olSessionId),
    processingRules: recordOf(sent.processingRules),
    exportToCalendar: visit && { startDate: textOf(visit.startDate), endDate: textOf(visit.endDate) },
  };
}
