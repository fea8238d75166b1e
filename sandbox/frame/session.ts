import { randomUUID } from "node:crypto";
import type { Customer } from "../data/customers";
import { type Browser, openSession, type SignIn, valueIn } from "./browsers";
import type { GuestCall } from "./routes";
import { worldOf } from "./world";

export const SESSION_COOKIE = "brenlowmgw";

const signInIds = new WeakMap<SignIn, string>();

/** The same in each of its sessions, whether the app has opened it or the site. */
function idOf(signIn: SignIn): string {
  const id = signInIds.get(signIn) ?? randomUUID();
  signInIds.set(signIn, id);
  return id;
}

/** The session cookie's text: what the session may do, readable, and a part that only the back end knows. */
export function sessionCookie(
  browser: Browser,
  signIn: SignIn,
  claims: { cs: string; "login-type"?: string },
): string {
  const readable = JSON.stringify({ ...claims, sid: idOf(signIn) });
  return `${Buffer.from(readable).toString("base64url")}.${openSession(browser, signIn)}`;
}

export function customerOf(browser: Browser, cookie = ""): Customer | undefined {
  const session = cookie.split(".")[1] ?? "";
  return worldOf(browser, browser.sessions.get(session)?.userId)?.customer;
}

const sessionsWithPasscode = (browser: Browser) => valueIn(browser, "passcodes", () => new Set<string>());

export const acceptPasscode = ({ browser, cookies }: GuestCall) =>
  sessionsWithPasscode(browser).add(cookies[SESSION_COOKIE] ?? "");

/** Each session is asked for the account's passcode anew, a renewed one too. */
export const awaitsPasscode = ({ browser, cookies, customer }: GuestCall): boolean =>
  Boolean(customer?.passcode) && !sessionsWithPasscode(browser).has(cookies[SESSION_COOKIE] ?? "");
