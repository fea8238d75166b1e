/*
 * Counts the requests that reach the server when the cards query fails, and checks the parameters
 * of the first.
 */
import { getAppDispatch } from "@quarvel/core/store";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { initiateGetCardDataQuery } from ".";

// A client error ends the query at once, while a server error gets the single retry, hence one and
// two requests.
it.each([
  { status: 404, attempts: 1 },
  { status: 503, attempts: 2 },
])("cards that fail with $status are asked for $attempts times", async ({ status, attempts }) => {
  const app = await renderInApp(null, { customer: "jane", faults: [{ route: "GET */feed/cards", status }] });
  await getAppDispatch()(initiateGetCardDataQuery({ cardNames: "WBB_CARD", killServerCache: false }));
  const requests = await app.journal("/feed/cards");
  expect(requests).toHaveLength(attempts);
  expect(requests[0]?.query).toMatchObject({
    pageName: "accountPage",
    skeletonId: "accountOverview",
    masonly: "true",
  });
});
