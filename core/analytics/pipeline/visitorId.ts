/*
 * Fetches a visitor id from one of two services and keeps it on the device. Both exported
 * functions fill in an address template, let `ask` send the request and read the id, then pass the
 * answer to `keep`, which also records which service it came from. An answer without an id leaves
 * the stored one as it was, and a failed request throws before anything is stored.
 */
import { appConfig } from "@quarvel/core/config";
import { http } from "@quarvel/platform/http";
import { getTokenCookie } from "./cookies";
import { adobeConfig, analyticsConfig } from "./settings";
import type { MorvaskConfig, MorvaskStorage, VisitorIdAnswer } from "./types";

async function ask(url: string, timeoutMs: number, headers = {}): Promise<VisitorIdAnswer> {
  const { status, text } = await http({ url, timeoutMs, headers });
  if (status < 200 || status > 299) throw new Error(`Visitor id request failed with status ${status}`);
  // An empty body is read as {} and so means "no id"; other text that is not JSON throws.
  const answer = JSON.parse(text || "{}");
  // The vendor's own word for it comes first.
  const visitorId = answer.d_mid ?? answer.visitorId;
  return typeof visitorId === "string" && visitorId ? { visitorId } : {};
}

async function keep(storage: MorvaskStorage, { visitorId }: VisitorIdAnswer, isAnalyticsVisitorId: boolean) {
  if (!visitorId) return;
  await storage.set("visitorId", visitorId);
  await storage.set("isAnalyticsVisitorId", isAnalyticsVisitorId);
}

/** Asks the analytics vendor for an id, or for a newer one in place of the last known. */
export async function retrieveAdobeVisitorId(
  { marketingCloudId = "" }: MorvaskConfig,
  storage: MorvaskStorage,
  lastKnownId?: string,
): Promise<VisitorIdAnswer> {
  // Without a last known id, the address has no d_mid and the first replacement finds nothing to
  // do.
  const url = (lastKnownId ? adobeConfig.adobeRegetVisitorIdURL : adobeConfig.adobeURL)
    .replace("{{lastKnownMCIDhere}}", () => encodeURIComponent(lastKnownId ?? ""))
    .replace("{{marketingCloudId}}", () => encodeURIComponent(marketingCloudId));
  const answer = await ask(url, adobeConfig.timeoutRequest);
  await keep(storage, answer, false);
  return answer;
}

/** Asks our own visitor-id service. */
export async function retrieveVisitorId(
  _config: MorvaskConfig,
  storage: MorvaskStorage,
): Promise<VisitorIdAnswer> {
  // The function puts the base URL in as it is; in a plain replacement string, `$&` and the like
  // would have a special meaning.
  const url = analyticsConfig.visitorIdURL.replace("{{baseUrl}}", () => appConfig.analyticsVisitorIdBaseUrl);
  const cookie = getTokenCookie();
  const answer = await ask(url, analyticsConfig.timeoutRequest, cookie ? { Cookie: cookie } : {});
  await keep(storage, answer, true);
  return answer;
}
