import { settings } from "@quarvel/core/config";
import { storage } from "@quarvel/core/storage";
import { inSightDuring } from "@quarvel/platform/app-cover";
import { HttpFailure, http } from "@quarvel/platform/http";

const TIMEOUT_MS = 5000;
const HAS_READ = "HAS_READ_GATEWAY";

/** A map, not an object: whoever answers at that address chooses the keys. */
export type GatewayRecord = Map<string, string | undefined>;

/** A record for each line of "key=value,key=value". Nothing is trimmed or decoded. */
export function parseData(body: string): GatewayRecord[] {
  const entry = (item: string) => {
    const [key = "", value] = item.split("=");
    return [key, value] as const;
  };
  return body.split("\n").map((line) => new Map(line.split(",").map(entry)));
}

/**
 * At the first reading iPhones ask whether the app may use the local network. At no later one: whoever leaves the app
 * meanwhile leaves the page that is open in the app switcher's picture.
 */
async function askFirst<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  if (await storage.getBoolean(HAS_READ)) return read();
  void storage.set(HAS_READ, true);
  return inSightDuring(read);
}

/**
 * One of the pages that the gateway serves inside the home; rejects when it does not come. The app's own client would
 * repeat the request and add the customer's headers.
 */
export async function readGatewayPage(page: "topology" | "friendly-info"): Promise<GatewayRecord[]> {
  const url = `${settings.gatewayLanAddress}/QUARVEL/${page}`;
  const { status, text } = await askFirst(() => http({ url, timeoutMs: TIMEOUT_MS })).catch((cause) => {
    const isLate = cause instanceof HttpFailure && cause.reason === "timeout";
    throw isLate ? new Error("Request timed out", { cause }) : cause;
  });
  if (status >= 400) throw new Error(`The gateway answered ${status}`);
  return parseData(text);
}
