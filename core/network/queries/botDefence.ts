import { logger } from "@quarvel/core/logger";
import type { HeaderRecord } from "../headers/HeadersManager";

type BotDefence = "shape" | "akamai";

const providers = new Map<BotDefence, () => Promise<HeaderRecord>>();

/** The outside services' libraries live in the phone's host; what starts them hands their headers in here. */
export function setBotDefence(service: BotDefence, provider: () => Promise<HeaderRecord>): void {
  providers.set(service, provider);
}

export async function botDefenceHeaders(query: {
  useShapeHeaders?: boolean;
  useAkamaiHeaders?: boolean;
}): Promise<HeaderRecord> {
  const [shape, akamai] = await Promise.all([
    query.useShapeHeaders ? headersOf("shape") : {},
    query.useAkamaiHeaders ? headersOf("akamai") : {},
  ]);
  return { ...shape, ...akamai };
}

/** Without them the back end decides; the request itself must not fail here. */
async function headersOf(service: BotDefence): Promise<HeaderRecord> {
  try {
    return (await providers.get(service)?.()) ?? {};
  } catch {
    logger.error(`No ${service} headers`);
    return {};
  }
}
