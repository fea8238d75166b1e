import { appConfig, prodUrl, stageUrl } from "@quarvel/core/config";
import { cookieService } from "../cookies/cookieService";
import { flags } from "../flagReader";
import { isOnSite } from "../urls";

const isChosen = (stack: string) => stack !== "" && stack !== "none";

export async function getCookieHeaderText(url: string): Promise<string> {
  const cookies = await cookieService.getDomainCookiesString(url);
  return (isOnSite(url) ? withTestStacks(cookies) : cookies) + getAkamaiCookiesHeader();
}

function withTestStacks(cookies: string): string {
  const { yennetStack, azureStack, brenlowBaseUrl } = appConfig;
  const text = isChosen(yennetStack) ? `${cookies} BRENLOWDEV=true; yennet_stack=${yennetStack};` : cookies;
  if (!isChosen(azureStack) || (brenlowBaseUrl !== prodUrl && brenlowBaseUrl !== stageUrl)) return text;

  const name = brenlowBaseUrl === stageUrl ? "fsgtmntvap" : "gtmntvap";
  const held = new RegExp(`(^|[ ;])${name}=[^;]*;`);
  const pair = `${name}=${azureStack};`;
  return held.test(text) ? text.replace(held, (_all, before: string) => before + pair) : `${text} ${pair}`;
}

/** Let test machines through the gateway of the content delivery network. */
export function getAkamaiCookiesHeader(): string {
  if (appConfig.isProd) {
    return flags.getFeatureFlagCached("SVC_ACCP_AKAMAI_GATEWAY_PROD_COOKIE_HEADER")
      ? "1781_MDJQ=rajt;TX_KUU-3524=zmb_94030283;"
      : "";
  }
  return flags.getFeatureFlagCached("SVC_ACCP_AKAMAI_GATEWAY_TESTING_COOKIE_HEADER")
    ? "NA_7106=kgku;KG_WII-1612=tsm_11968373;"
    : "";
}
