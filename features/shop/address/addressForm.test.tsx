import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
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

it("names the apartment that was typed, not the building, and none of another street", async () => {
  const onChosen = vi.fn();
  const app = await renderInApp(<AddressForm onChosen={onChosen} />);
  const street = app.getByRole("textbox", { name: "Street address" });
  const unit = app.getByRole("textbox", { name: /Unit/ });
  const order = async () => {
    await app.getByRole("button", { name: "Check address" }).click();
    return onChosen.mock.lastCall?.[0];
  };

  await unit.fill("Apt 7");
  await street.fill("600 Trinity");
  await app.getByText("600 Trinity Street, Austin, TX 78701").click();
  expect(await order()).toMatchObject({ addressLine1: "600 Trinity Street", addressLine2: "Apt 7" });
  expect(await order()).not.toHaveProperty("glid");

  await unit.fill("");
  await street.fill("600 Trinity St");
  await app.getByText("600 Trinity Street, APT 12, Austin, TX 78701").click();
  expect(await order()).toMatchObject({ addressLine2: "APT 12", glid: expect.any(String) });

  await street.fill("88 Maple Row");
  await app.getByText("88 Maple Row, Raleigh, NC 27608").click();
  expect(await order()).toMatchObject({ addressLine2: "", glid: expect.any(String) });
});
