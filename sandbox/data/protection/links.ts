import type { GuestCall } from "../../frame/routes";
import type { WirelessLine } from "../wireless/lines";

/** Pages of the site that change how a phone is protected. */
export const ENROLL_PATH = "/wireless/call-blocking/start";
export const ADVANCED_PATH = "/wireless/mobile-security/advanced";
export const BASIC_PATH = "/wireless/mobile-security/basic";

export const forLine = (path: string, { ctn }: WirelessLine) => `${path}?line=${ctn}`;

/** Where the makers' apps are to be had. */
export const APP_STORE_PATH = "/partners/apps";
export const storePageOf = ({ site }: Pick<GuestCall, "site">, app: "vexlon" | "domivo") =>
  `${site}${APP_STORE_PATH}/${app}`;

/** Browsers open no apps: there the store page stands in for one. Only browsers say how a request was made. */
export const standInForApp = (call: GuestCall, app: "vexlon" | "domivo") =>
  call.headers["sec-fetch-mode"] ? storePageOf(call, app) : undefined;
