/*
 * Checks the security add-on's details screen in the running app: how it closes, what it reports
 * then, and that it recovers from a failed load. The first test stacks two pages of the same
 * screen, so it tells them apart by their position and not by their route name.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const closed = { linkName: "Close_x", linkPosition: "Header" };

it("closes by one step however often it is pressed, and reports that once", async () => {
  // The spy has to be in place before the first press, as the calls are counted from here on.
  const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const app = await renderScreen("BasicVexlonDetails", { customer: "jane" });
  await expect.element(app.getByText("Your whole home, guarded")).toBeVisible();
  // The page beneath is a second one of its kind.
  rootNavigation.push("BasicVexlonDetails", {
    closeButtonLinkClickAnalytics: { linkName: "Back to the cart" },
  });
  // `nth` counts from zero, so `nth(1)` is the text on the second page. Waiting for it makes sure
  // that `last()` below finds the upper page's button.
  await expect.element(app.getByText("Your whole home, guarded").nth(1)).toBeVisible();

  // The element is looked up once and pressed twice with no `await` between, so the second press
  // lands before the test waits for the page to go.
  const button = app.getByRole("button", { name: "Back" }).last().element() as HTMLElement;
  button.click();
  button.click();
  await expect.element(app.getByText("Your whole home, guarded").nth(1)).not.toBeInTheDocument();
  // Both pages have this name. Had the second press closed another page, the route would be
  // \"Start\".
  expect(app.route().name).toBe("BasicVexlonDetails");
  expect(report.mock.calls.map(([click]) => click?.linkName)).toEqual(["Back to the cart"]);

  await app.getByRole("button", { name: "Back" }).click();
  await expect.poll(() => app.route().name).toBe("Start");
  expect(report).toHaveBeenLastCalledWith(expect.objectContaining(closed));
});

it("can be loaded again", async () => {
  const faults = [{ route: "GET *skeleton-page*", status: 503 }];
  const app = await renderScreen("BasicVexlonDetails", { customer: "jane", faults });
  const retry = app.getByRole("button", { name: "Try again" });
  await expect.element(retry).toBeVisible();
  // Called without a list of faults ahead of the press, since the retry passes only if the page's
  // content then arrives.
  await app.haveFaults();
  await retry.click();
  await expect.element(app.getByText("Your whole home, guarded")).toBeVisible();
});
