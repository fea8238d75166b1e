/*
 * Checks which sources `getCmsFeed` asks, in which order, and what it returns when they fail.
 * `sendRequest` is replaced by a spy that throws for the paths in `failing` and otherwise answers
 * with the path itself, so the feed shows where it came from.
 */
import { appConfig } from "@quarvel/core/config";
import { expect, it, vi } from "vitest";
import { getCmsFeed, HttpError, network } from ".";

// Spanish is the only language on offer, which is why the expected base address ends in "/es-us".
vi.mock("@quarvel/platform/locale", () => ({
  androidLocaleId: () => undefined,
  locales: () => [{ languageCode: "es" }],
}));

const AEM = "brenlowcms/services/prod/myquarvel/offers.cmsfeed.js";
const SANITY = "msapi/brenlow-content-orchestration/v1/folgrane/services/myquarvel/offers";

it.each([
  { isHeadless: false, failing: [], asked: [AEM], feed: { from: AEM } },
  { isHeadless: false, failing: [AEM], asked: [AEM], feed: undefined },
  { isHeadless: true, failing: [SANITY], asked: [SANITY, AEM], feed: { from: AEM } },
  { isHeadless: true, failing: [SANITY, AEM], asked: [SANITY, AEM], feed: undefined },
])("asks $asked in Spanish while $failing fails", async ({ isHeadless, failing, asked, feed }) => {
  appConfig.brenlowBaseUrl = "https://www.quarvel.example";
  // Spying again on the same method yields the same spy, so the calls of the row before must be
  // cleared.
  const sent = vi.spyOn(network, "sendRequest").mockReset();
  sent.mockImplementation(async (_base, path) => {
    if (failing.includes(path)) throw new HttpError({ status: 500 });
    return { payload: { from: path } } as never;
  });
  expect(await getCmsFeed("offers", isHeadless)).toEqual(feed);
  expect(sent.mock.calls.map(([base, path]) => [base, path])).toEqual(
    asked.map((path) => ["https://www.quarvel.example/es-us", path]),
  );
});
