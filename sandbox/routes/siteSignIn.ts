/*
 * Signs a customer in on the site: credentials that match set the session cookie and get an empty
 * answer, others get 401 and no cookie.
 */
import { customerWith } from "../data/sign-in/customerWith";
import { SITE_SIGN_IN_PATH } from "../data/web/siteSignIn";
import { defineGuestRoutes, fail } from "../frame/routes";
import { SESSION_COOKIE, sessionCookie } from "../frame/session";

export default defineGuestRoutes({
  [`POST ${SITE_SIGN_IN_PATH}`]: ({ browser, body, reply }) => {
    const customer = customerWith(body);
    if (!customer) return fail(401, { message: "Not signed in" });
    reply.setCookie(SESSION_COOKIE, sessionCookie(browser, { userId: customer.userId }, { cs: "L2" }));
    return {};
  },
});
