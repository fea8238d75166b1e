import { type Fault, resetBrowser } from "../frame/browsers";
import { defineRoutes } from "../frame/routes";

/** What tests ask of the sandbox itself: faults, the journal, a fresh start. */
export default defineRoutes({
  "GET /sandbox/journal": ({ browser, query }) =>
    browser.journal.filter(({ path }) => !query.path || path.includes(query.path)),
  "DELETE /sandbox/journal": ({ browser }) => {
    browser.journal = [];
  },
  "POST /sandbox/faults": ({ browser, body }) => {
    browser.faults = body as Fault[];
  },
  "POST /sandbox/reset": ({ browser }) => resetBrowser(browser),
});
