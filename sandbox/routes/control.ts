import { type Fault, resetBrowser } from "../frame/browsers";
import { defineGuestRoutes, fail } from "../frame/routes";

/** What tests ask of the sandbox itself: faults, the journal, the clock, a fresh start. */
export default defineGuestRoutes({
  "GET /sandbox/journal": ({ browser, query }) =>
    browser.journal.filter(({ path }) => !query.path || path.includes(query.path)),
  "DELETE /sandbox/journal": ({ browser }) => {
    browser.journal = [];
  },
  "POST /sandbox/faults": ({ browser, body }) => {
    browser.faults = body as Fault[];
  },
  /** { advanceMs: 60000 } or { to: "2027-03-10T09:00:00Z" }; it runs on from there. */
  "POST /sandbox/clock": ({ browser, body, now }) => {
    const advanceMs = body?.to === undefined ? body?.advanceMs : new Date(body.to).getTime() - now();
    if (!Number.isFinite(advanceMs)) return fail(400, { errorTitle: "Give advanceMs or to" });
    browser.clockAheadMs += advanceMs;
    return { now: now() };
  },
  "POST /sandbox/reset": ({ browser }) => resetBrowser(browser),
});
