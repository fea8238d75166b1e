import type { Customer } from "../data/customers";
import { type Browser, openSession, type SignIn, valueIn } from "./browsers";
import type { GuestCall } from "./routes";
import { worldOf } from "./world";

export const SESSION_COOKIE = "brenlowmgw";

/** The session cookie's text: what the session may do, readable, and a part that only the back end knows. */
export function sessionCookie(
  browser: Browser,
  signIn: SignIn,
  claims: { cs: string; "login-type"?: string },
): string {
  const sid = openSession(browser, signIn);
  return `${Buffer.from(JSON.stringify({ ...claims, sid })).toString("base64url")}.sandbox`;
}

export function customerOf(browser: Browser, cookie: string | undefined): Customer | undefined {
  if (!cookie) return undefined;
  try {
    const { sid } = JSON.parse(Buffer.from(cookie.split(".")[0] ?? "", "base64url").toString("utf8"));
    return worldOf(browser, browser.sessions.get(sid)?.userId)?.customer;
  } catch {
    return undefined;
  }
}

const sessionsWithPasscode = (browser: Browser) => valueIn(browser, "passcodes", () => new Set<string>());

export const acceptPasscode = ({ browser, cookies }: GuestCall) =>
  sessionsWithPasscode(browser).add(cookies[SESSION_COOKIE] ?? "");

/** Each session is asked for the account's passcode anew, a renewed one too. */
export const awaitsPasscode = ({ browser, cookies, customer }: GuestCall): boolean =>
  Boolean(customer?.passcode) && !sessionsWithPasscode(browser).has(cookies[SESSION_COOKIE] ?? "");
