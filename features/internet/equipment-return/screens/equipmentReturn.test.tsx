import { type Bench, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });

async function swipe(app: Bench) {
  await expect.element(button(app, /^Swipe to/)).toBeEnabled();
  button(app, /^Swipe to/)
    .element()
    .focus();
  await userEvent.keyboard("{Enter}{Enter}");
}

it("keeps the choice and confirms nothing when a return is refused, and sends each swipe once", async () => {
  const faults = [{ route: "POST */remove-extender", status: 503, times: 1 }];
  const app = await renderScreen("internetReturnGetStarted", { customer: "jane", faults });
  await button(app, /Return an extender/).click();
  await button(app, "Continue").click();
  await app.getByRole("checkbox", { name: "Garage extender" }).click();

  await swipe(app);
  await expect.element(app.getByText("Your return wasn't submitted")).toBeVisible();
  await expect.element(app.getByRole("checkbox", { name: "Garage extender" })).toBeChecked();

  await swipe(app);
  await expect.element(app.getByText("Your return is set")).toBeVisible();
  const sent = (await app.journal("remove-extender")).map(({ body }) => body);
  expect(sent).toEqual(Array(2).fill({ extenderSerialList: [expect.any(String)] }));
});

it("says so when a home has nothing to return", async () => {
  const app = await renderScreen("internetReturnGetStarted", {
    customer: "noor",
    params: { accountNumber: "318851163" },
  });
  await expect.element(app.getByText("Nothing to return")).toBeVisible();
});
