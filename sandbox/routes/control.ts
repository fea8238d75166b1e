import { type Fault, resetBrowser } from "../frame/browsers";
import { lagOf } from "../frame/lag";
import { defineGuestRoutes, fail } from "../frame/routes";
import { withoutSecrets } from "../frame/withoutSecrets";

/** Tests look for secrets where none should be, and so have to know them. */
const SHOWS_SECRETS = process.env.SANDBOX_SHOWS_SECRETS === "1";

/** What tests ask of the sandbox itself: faults, the journal, the clock, a fresh start. */
export default defineGuestRoutes({
  "GET /sandbox/journal": ({ browser, query }) => {
    const asked = browser.journal.filter(({ path }) => !query.path || path.includes(query.path));
    return SHOWS_SECRETS ? asked : asked.map(withoutSecrets);
  },
  "DELETE /sandbox/journal": ({ browser }) => {
    browser.journal = [];
  },
  "POST /sandbox/faults": ({ browser, body }) => {
    browser.faults = body as Fault[];
  },
  /** { advanceMs: 60000 } or { to: "2027-03-10T09:00:00Z" }; it runs on from there. */
  "POST /sandbox/clock": ({ browser, body, now }) => {
    const advanceMs = body?.to === undefined ? body?.advanceMs : new Date(body.to).getTime() - now();
    if (!Number.isFinite(advanceMs)) return fail(400, { message: "Give advanceMs or to" });
    browser.clockAheadMs += advanceMs;
    return { now: now() };
  },
  /** { seconds: 5 }: for so long after a change, whatever reads answers as before it. */
  "POST /sandbox/lag": (call) => {
    const seconds = Number(call.body?.seconds);
    if (!(seconds >= 0)) return fail(400, { message: "Give seconds" });
    return Object.assign(lagOf(call), { seconds });
  },
  /** The next request of an open page is refused. With `isPasswordChanged` the saved sign-in is, too. */
  "POST /sandbox/session-end": ({ browser, body }) => {
    browser.sessions.clear();
    if (body?.isPasswordChanged) browser.tokens.clear();
  },
  "POST /sandbox/reset": ({ browser }) => resetBrowser(browser),
});
