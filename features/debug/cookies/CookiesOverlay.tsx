/*
 * Feeds the cookie page with the recorded network calls and with the cookies that the system's jar
 * holds for the site. The outer component decides whether there is something to show. The inner
 * one reads the jar when it mounts, whenever the calls change and when the page asks for a
 * refresh.
 */
import { appConfig, settings } from "@quarvel/core/config";
import { cookiesDebug } from "@quarvel/core/environment";
import { logger } from "@quarvel/core/logger";
import { jar } from "@quarvel/platform/cookies";
import { useCallback, useEffect, useState } from "react";
import { CookiesPage } from "./CookiesPage";
import { ROUTING_COOKIE, SESSION_COOKIE } from "./cookieTexts";

/** Lies over every screen while a tester wants to watch the login's cookies. */
export function CookiesOverlay() {
  const isShown = appConfig.useShowCookiesOverlay();
  const calls = cookiesDebug.useNetCallsCookies();
  // The jar is read inside Shown, so nothing is fetched while the overlay is off or no call is
  // recorded.
  return isShown && calls.length > 0 ? <Shown calls={calls} /> : null;
}

function Shown({ calls }: { calls: ReturnType<typeof cookiesDebug.useNetCallsCookies> }) {
  const [cookies, setCookies] = useState<Record<string, string>>({});
  const refresh = useCallback(async () => {
    logger.info("Fetching system cookies from CookieManager");
    // A failed read gives an empty object, so both cookies show as empty rather than keeping their
    // old values.
    setCookies(await jar.get(settings.siteUrl).catch(() => ({})));
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each call may bring new cookies
  useEffect(() => void refresh(), [calls]);

  return (
    <CookiesPage
      networkCallCookies={calls}
      systemGtmntvap={cookies[ROUTING_COOKIE] ?? ""}
      systemBrenlowmgw={cookies[SESSION_COOKIE] ?? ""}
      onRefresh={refresh}
    />
  );
}
