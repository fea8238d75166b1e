import { type Bench, renderInApp, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { ContactsEntryPoint } from "./ContactsEntryPoint";

const open = (situation?: Situation) =>
  renderInApp(<ContactsEntryPoint onDone={vi.fn()} />, { customer: "jane", ...situation });
const button = (app: Bench, name: string) => app.getByRole("button", { name, exact: true });
const box = (app: Bench, name: RegExp) => app.getByRole("checkbox", { name });

it("hands contacts over, takes one back and adds another", async () => {
  const app = await open();
  await button(app, "Import").click();
  // A number that nobody can call from elsewhere is none that the assistant could know.
  expect(box(app, /Voicemail/).query()).toBeNull();
  await box(app, /Ann Lee/).click();
  await app.getByRole("textbox").fill("ch");
  await expect.element(box(app, /Ann Lee/)).not.toBeInTheDocument();
  await box(app, /Chidi/).click();
  await button(app, "Done").click();
  await expect.element(app.getByText("Contacts: 2")).toBeVisible();

  await button(app, "Remove Ann Lee").click();
  await expect.element(app.getByText("Contacts: 1")).toBeVisible();
  await button(app, "Add more").click();
  await expect.element(box(app, /Chidi/)).toBeDisabled();
  await expect.element(box(app, /Ann Lee/)).not.toBeChecked();
});

it("keeps the ticks when the upload fails", async () => {
  const app = await open({ faults: [{ route: "POST /*/upload-contacts", status: 503, times: 1 }] });
  await button(app, "Import").click();
  await box(app, /Ann Lee/).click();
  await button(app, "Done").click();
  await expect.element(app.getByText("That didn’t work")).toBeVisible();
  await expect.element(box(app, /Ann Lee/)).toBeChecked();
  await button(app, "Done").click();
  await expect.element(app.getByText("Contacts: 1")).toBeVisible();
});

it.each([
  { path: "get-screen-labels", fault: { status: 500 } },
  { path: "get-blocked-callers", fault: { body: {} } },
])("offers another try after a hollow $path", async ({ path, fault }) => {
  const app = await open({ faults: [{ route: `/*/${path}`, ...fault }] });
  const again = button(app, "Try again");
  await expect.element(again).toBeVisible();
  await app.haveFaults();
  await again.click();
  await expect.element(button(app, "Import")).toBeVisible();
});

it("leads to the settings when the address book is closed to the app", async () => {
  const app = await open({ prepare: (world) => world.control("phone", { contactsPermission: "blocked" }) });
  const told = vi.spyOn(window, "alert").mockReturnValue();
  await button(app, "Import").click();
  await vi.waitFor(() =>
    expect(told).toHaveBeenCalledWith(expect.stringContaining("access to your contacts")),
  );
});
