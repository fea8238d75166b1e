import { settings } from "@quarvel/core/config";
import { HttpFailure, http } from "@quarvel/platform/http";

const TIMEOUT_MS = 5000;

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
 * One of the pages that the gateway serves inside the home; rejects when it does not come. The app's own client would
 * repeat the request and add the customer's headers.
 */
export async function readGatewayPage(page: "topology" | "friendly-info"): Promise<GatewayRecord[]> {
  const url = `${settings.gatewayLanAddress}/QUARVEL/${page}`;
  const { status, text } = await http({ url, timeoutMs: TIMEOUT_MS }).catch((cause) => {
    const isLate = cause instanceof HttpFailure && cause.reason === "timeout";
    throw isLate ? new Error("Request timed out", { cause }) : cause;
  });
  if (status >= 400) throw new Error(`The gateway answered ${status}`);
  return parseData(text);
}
