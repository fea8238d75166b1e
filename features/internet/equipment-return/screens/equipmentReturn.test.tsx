/*
 * Drives the return and cancellation screens as a customer would, against a simulated service
 * whose failures the tests choose. A call of haveFaults replaces the faults set before, and one
 * without arguments clears them. A fault with `arrives: true` loses the answer but lets the
 * request take effect, which separates "it failed" from "nobody knows". The journal then tells how
 * many requests were really sent.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { type Bench, holdRequests, renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });

/**
 * Works for both "Swipe to submit" and "Swipe to cancel". It waits until the button is enabled,
 * because a swipe with nothing chosen does nothing, and then operates it by keyboard.
 */
async function swipe(app: Bench) {
  await expect.element(button(app, /^Swipe to/)).toBeEnabled();
  button(app, /^Swipe to/)
    .element()
    .focus();
  await userEvent.keyboard("{Enter}{Enter}");
}

it("returns the chosen extender once, also when its answer is lost, and keeps the choice until then", async () => {
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane" });
  await button(app, /Return an extender/).click();
  await button(app, "Continue").click();
  await app.getByRole("checkbox", { name: "Garage extender" }).click();

  // Here the request fails without taking effect. The equipment can still be read and still lists
  // the extender, so the page can say for certain that nothing was submitted.
  const lost = { route: "POST */remove-extender", status: 503 };
  await app.haveFaults(lost);
  await swipe(app);
  await expect.element(app.getByText("Your return wasn't submitted")).toBeVisible();
  // The look now succeeds but lacks its equipment list while there is still something to return.
  // That settles nothing, so the page must call the outcome unanswered and keep the checkbox as it
  // was.
  await app.haveFaults(lost, { route: "GET */return-equipment", without: ["equipment"] });
  await swipe(app);
  await expect.element(app.getByText("We didn't get an answer")).toBeVisible();
  await expect.element(app.getByRole("checkbox", { name: "Garage extender" })).toBeChecked();

  // The POST fails once more but takes effect. With the equipment readable again, the extender is
  // missing from the list, and that counts as success despite the 503.
  await app.haveFaults({ ...lost, arrives: true });
  await swipe(app);
  await expect.element(app.getByText("Your return is set")).toBeVisible();
  // The array must match in length too: three swipes made exactly three requests, with one serial
  // in each.
  expect(await app.journal("remove-extender")).toMatchObject(
    Array(3).fill({ query: { ban: "318820417" }, body: { extenderSerialList: [expect.any(String)] } }),
  );
});

it("does not return an extender again when neither the answer nor the look came", async () => {
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane" });
  await button(app, /Return an extender/).click();
  await button(app, "Continue").click();
  await app.getByRole("checkbox", { name: "Garage extender" }).click();
  // The return takes effect, but both the answer and the look that could prove it fail, so the
  // outcome stays open.
  await app.haveFaults(
    { route: "POST */remove-extender", status: 504, arrives: true },
    { route: "GET */return-equipment", status: 503 },
  );
  await swipe(app);
  await expect.element(app.getByText("We didn't get an answer")).toBeVisible();
  await app.haveFaults();
  await swipe(app);
  await expect.element(app.getByText("Your return is set")).toBeVisible();
  // The second swipe reaches the confirmation without a second POST: an open outcome is settled by
  // looking before anything is sent again.
  expect(await app.journal("remove-extender")).toHaveLength(1);
});

it("no longer offers what was returned without an answer to whoever comes back", async () => {
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane" });
  await button(app, /Cancel extender service/).click();
  await app.haveFaults(
    { route: "POST */cancel-extender-service", status: 503, arrives: true },
    { route: "GET */return-equipment", status: 503 },
  );
  await swipe(app);
  await expect.element(app.getByText("We didn't get an answer")).toBeVisible();
  // With the faults gone the equipment can be read again, so the first page can show the state
  // after the cancellation.
  await app.haveFaults();
  // The anchors keep "Cancel extender service" from matching.
  await button(app, /^Cancel$/).click();
  await expect.element(app.getByText("Nothing to return")).toBeVisible();
});

it("stays until a cancellation is answered, so that the customer learns what became of it", async () => {
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane" });
  // Holding the request keeps the page in its submitting state until letThrough is called, which
  // leaves time to press Cancel in between.
  const letThrough = holdRequests("cancel-extender");
  await button(app, /Cancel extender service/).click();
  await swipe(app);
  await expect.element(app.getByText("Submitting…")).toBeVisible();
  // Pressing Cancel now must not leave the page, or the confirmation expected below would not be
  // reached.
  await button(app, /^Cancel$/).click();
  letThrough();
  await expect.element(app.getByText("Your extender service is canceled")).toBeVisible();
});

it("cancels a review back to the first page, which closes with the answer's own report", async () => {
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane" });
  const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  await button(app, /Return an extender/).click();
  await button(app, "Continue").click();
  await button(app, /^Cancel$/).click();
  await expect.element(app.getByText("Review your return")).not.toBeInTheDocument();
  await button(app, /^Close/).click();
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({
      linkName: "Close_X",
      linkDestinationUrl: expect.stringContaining("dashboard"),
    }),
  );
});

it("offers what the answer has pages for, in words of its own", async () => {
  // The body carries no wording, so the labels expected below come from the app's own texts. The
  // item has no name or description either, which is why its serial QX7 is what the row shows.
  const body = { cancelEWCSReview: {}, equipment: [{ icon: "4991", serial: "QX7" }] };
  const faults = [{ route: "GET */return-equipment", body }];
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane", faults });
  await expect.element(button(app, /^Cancel extender service/)).toBeVisible();
  await button(app, "Return an extender").click();
  await button(app, "Continue").click();
  await expect.element(app.getByText("Review your return")).toBeVisible();
  await expect.element(app.getByText("QX7")).toBeVisible();
  // Nothing was ticked: a single piece of equipment starts out chosen, so the swipe is enabled at
  // once.
  await expect.element(button(app, /^Swipe to submit/)).toBeEnabled();
});

it("says so when a home has nothing to return", async () => {
  const app = await renderScreen("internetReturnGetStarted", {
    customer: "noor",
    params: { accountNumber: "318851163" },
  });
  await expect.element(app.getByText("Nothing to return")).toBeVisible();
});
