import { BROWSER_COOKIE, browserOf } from "../frame/browsers";
import { defineGuestRoutes } from "../frame/routes";
import { singleCardOf } from "../frame/singleCard";
import { worldOf } from "../frame/world";

/** What the bench for screens and cards asks of the sandbox. */
export default defineGuestRoutes({
  /** Makes this a new browser. Unlike after a reset, requests that are under way end in the old one. */
  "POST /sandbox/browser": ({ reply }) =>
    reply.setCookie(BROWSER_COOKIE, browserOf(undefined).id, { httpOnly: true }),

  /** { userId: "pia" }: this browser asks the customer for no passcode, which is typed on a web page. */
  "POST /sandbox/no-passcode": ({ browser, body }) => {
    delete worldOf(browser, body.userId)?.customer.passcode;
    return {};
  },

  /** { name: "BILL_AND_PAYMENT_CARD" }: from now on every page holds this card alone. */
  "POST /sandbox/single-card": (call) => Object.assign(singleCardOf(call), call.body),
});
