import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { AddressForm } from ".";

it("says that it is looking, and when no address fits", async () => {
  const app = await renderInApp(<AddressForm onChosen={() => {}} />);
  const street = app.getByRole("textbox", { name: "Street address" });
  await street.fill("Nowhere");
  await expect.element(app.getByText("Looking for addresses…")).toBeVisible();
  await expect.element(app.getByText(/We found no address like this/)).toBeVisible();
  await street.fill("Mesa");
  await expect.element(app.getByText("310 Mesa Drive, Tulsa, OK 74105")).toBeVisible();
  await expect.element(app.getByText(/We found no address like this/)).not.toBeInTheDocument();
});

it("tells a refusal from a failure, each time", async () => {
  const app = await renderInApp(<AddressForm onChosen={() => {}} />);
  for (const [status, said] of [
    [404, "We couldn’t look up that address"],
    [503, "Hmm… Something went wrong"],
    [400, "We couldn’t look up that address"],
  ] as const) {
    await app.haveFaults({ route: "POST */auto-complete", status });
    await app.getByRole("textbox", { name: "Street address" }).fill(`Mesa ${status}`);
    await expect.element(app.getByText(said)).toBeVisible();
  }
});
