import { AnalyticsManager } from "@quarvel/core/analytics";
import { type Bench, holdRequests, renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });

async function swipe(app: Bench) {
  await expect.element(button(app, /^Swipe to/)).toBeEnabled();
  button(app, /^Swipe to/)
    .element()
    .focus();
  await userEvent.keyboard("{Enter}{Enter}");
}

it("keeps the choice and confirms nothing when a return is refused or gets no answer, and sends each swipe once", async () => {
  const faults = [400, 503].map((status) => ({ route: "POST */remove-extender", status, times: 1 }));
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane", faults });
  await button(app, /Return an extender/).click();
  await button(app, "Continue").click();
  await app.getByRole("checkbox", { name: "Garage extender" }).click();

  for (const failure of ["Your return wasn't submitted", "We didn't get an answer"]) {
    await swipe(app);
    await expect.element(app.getByText(failure)).toBeVisible();
  }
  await expect.element(app.getByRole("checkbox", { name: "Garage extender" })).toBeChecked();

  await swipe(app);
  await expect.element(app.getByText("Your return is set")).toBeVisible();
  const sent = (await app.journal("remove-extender")).map(({ body }) => body);
  expect(sent).toEqual(Array(3).fill({ extenderSerialList: [expect.any(String)] }));
});

it("stays until a cancellation is answered, so that the customer learns what became of it", async () => {
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane" });
  const letThrough = holdRequests("cancel-extender");
  await button(app, /Cancel Wi-Fi coverage/).click();
  await swipe(app);
  await expect.element(app.getByText("Submitting…")).toBeVisible();
  await button(app, /^Cancel$/).click();
  letThrough();
  await expect.element(app.getByText("Wi-Fi coverage is canceled")).toBeVisible();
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

it("says so when a home has nothing to return", async () => {
  const app = await renderScreen("internetReturnGetStarted", {
    customer: "noor",
    params: { accountNumber: "318851163" },
  });
  await expect.element(app.getByText("Nothing to return")).toBeVisible();
});
