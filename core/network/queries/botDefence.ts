/*
 * Collects the headers of the bot defence services that a query's flags ask for, both at once; one
 * that fails is logged and adds nothing.
 */
import { logger } from "@quarvel/core/logger";
import { host } from "@quarvel/platform/host";
import type { HeaderRecord } from "../headers/HeadersManager";

export async function botDefenceHeaders(query: {
  useShapeHeaders?: boolean;
  useAkamaiHeaders?: boolean;
}): Promise<HeaderRecord> {
  const [shape, akamai] = await Promise.all([
    query.useShapeHeaders ? headersOf("shape") : {},
    query.useAkamaiHeaders ? headersOf("akamai") : {},
  ]);
  // Where both services set the same name, akamai's value wins.
  return { ...shape, ...akamai };
}

/** Without them the back end decides; the request itself must not fail here. */
async function headersOf(service: "shape" | "akamai"): Promise<HeaderRecord> {
  try {
    return await host.trial.getBotDefenceHeaders(service);
  } catch {
    logger.error(`No ${service} headers`);
    return {};
  }
}
