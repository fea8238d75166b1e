import { AppConfig, appConfig, settings } from "@quarvel/core/config";
import { SESSION_COOKIE } from "@quarvel/core/config/session";
import { logger } from "@quarvel/core/logger";
import { isDark } from "@quarvel/platform/appearance";
import { jar } from "@quarvel/platform/cookies";
import { flags } from "../flagReader";
import { getAuthCookieAuthLevel, isSessionCookie, isWeakerLevel } from "./sessionLevel";
import { splitCookies } from "./splitCookies";

/** Tells the site that the app asks, not a browser. */
export const TOKEN_COOKIE_NAME = "quarvel_app";
export const TOKEN_COOKIE_VALUE = "myquarvel-native";
export const NATIVE_BRENLOW_COOKIE_NAME = "native_brenlow";

/** Names the region that the site serves a customer from; every answer repeats it. */
const GEO_COOKIE_NAME = "brenlow_geo";

/** Android's client refuses a whole request for one other letter in a header. */
const FIT_FOR_HEADER = /^[\t -~]*$/;

/** The cookies that the app's requests and its web views share. */
class CookieService {
  /** Another one begins with every reset. */
  era = 0;
  private authCookieLevel = "";
  private geoCookie = "";
  private sessionCookie = "";

  async get(name: string, url: string): Promise<string> {
    return (await jar.get(url))[name] ?? "";
  }

  async getDomainCookiesString(url: string): Promise<string> {
    return Object.entries(await jar.get(url))
      .map(([name, value]) => `${name}=${value};`)
      .filter((cookie) => FIT_FOR_HEADER.test(cookie))
      .join("");
  }

  async setDomainCookiesFromString(url: string, setCookie: string): Promise<boolean> {
    const domainUrl = this.adjustedDomainFromUrl(url);
    const stored = await Promise.all(
      splitCookies(setCookie, flags.getFeatureFlagCached("SVC_FIX_COOKIE_SPLITTING"))
        .filter((cookie) => !this.shouldSkipGeoCookie(cookie) && !this.shouldSkipAuthCookieSetting(cookie))
        .map((cookie) => jar.setFromResponse(domainUrl, forDomain(cookie, domainUrl)).catch(() => false)),
    );
    return !stored.includes(false);
  }

  /** Browsers store an answer's cookies by themselves: a weaker session is put back to the one before. */
  async keepStrongerSession(url: string): Promise<void> {
    const value = await this.get(SESSION_COOKIE, url);
    if (!value || value === this.sessionCookie) return;
    if (!this.shouldSkipAuthCookieSetting(`${SESSION_COOKIE}=${value}`)) this.sessionCookie = value;
    else await jar.set(url, { name: SESSION_COOKIE, value: this.sessionCookie });
  }

  /** Undoes what a browser has stored by itself from an answer that came too late. */
  async putSessionBack(url: string): Promise<void> {
    if ((await this.get(SESSION_COOKIE, url)) === this.sessionCookie) return;
    const expires = this.sessionCookie ? undefined : new Date(0).toISOString();
    await jar.set(url, { name: SESSION_COOKIE, value: this.sessionCookie, expires });
  }

  async resetCookies(): Promise<void> {
    this.era++;
    logger.info("clearing all cookies for all domains");
    const isCleared = await jar.clearAll();
    logger.info("clear cookies returned", isCleared);
    this.geoCookie = "";
    this.forgetSession();
    await this.addInitialCookies();
  }

  /** The session that comes next is another customer's: it may be weaker than the last one. */
  forgetSession() {
    this.authCookieLevel = "";
    this.sessionCookie = "";
  }

  async addInitialCookies(): Promise<void> {
    const isAdded =
      (await setInitial(TOKEN_COOKIE_NAME, TOKEN_COOKIE_VALUE)) &&
      (await setInitial(NATIVE_BRENLOW_COOKIE_NAME, AppConfig.getAppVersion())) &&
      (await setInitial("accessDomain", "native"));
    const isModeAdded =
      flags.getFeatureFlagCached("DARK_LIGHT_MODE_COOKIE_ENABLED") &&
      (await setInitial("nativeIsDarkMode", String(isDark())));
    logger.info("initial cookies were added", isAdded);
    logger.info("web dark/light mode cookie added", isModeAdded);
  }

  /** "https://www.site.example/page" → "https://.site.example" */
  adjustedDomainFromUrl(url: string): string {
    if (appConfig.cookieDomainOverride) return appConfig.cookieDomainOverride;
    const [, scheme = "", host = ""] = /^([^/]*:\/\/)?([^/]*)/.exec(url) ?? [];
    // A machine on the developer's desk has no domain above it.
    if (!host.includes(".") || /^[\d.:]+$/.test(host)) return scheme + host;
    return `${scheme}.${host.split(".").slice(-2).join(".")}`;
  }

  /** A weaker session never replaces a stronger one. Remembers the level of a cookie that may be stored. */
  shouldSkipAuthCookieSetting(cookie: string): boolean {
    if (!isSessionCookie(cookie)) return false;
    const level = getAuthCookieAuthLevel(cookie);
    if (!level || level === this.authCookieLevel) return false;
    if (this.authCookieLevel && isWeakerLevel(level, this.authCookieLevel)) return true;
    this.authCookieLevel = level;
    return false;
  }

  getAuthCookieAuthLevel(cookie: string): string {
    return getAuthCookieAuthLevel(cookie);
  }

  private shouldSkipGeoCookie(cookie: string): boolean {
    if (!cookie.trimStart().startsWith(`${GEO_COOKIE_NAME}=`)) return false;
    if (cookie === this.geoCookie) return true;
    this.geoCookie = cookie;
    return false;
  }
}

/** Without a domain of its own a cookie would belong to one host, and the site has several. */
function forDomain(cookie: string, domainUrl: string): string {
  const { hostname } = new URL(domainUrl);
  if (!hostname.startsWith(".") || /;\s*domain=/i.test(cookie)) return cookie;
  return `${cookie}; Domain=${hostname.slice(1)}`;
}

function setInitial(name: string, value: string): Promise<boolean> {
  const { url, domain } = settings.initialCookies;
  return jar.set(url, { name, value, domain, path: "/" }).catch(() => false);
}

export const cookieService = new CookieService();
