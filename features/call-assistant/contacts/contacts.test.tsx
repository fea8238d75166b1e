/*
 * Drives the whole contacts step through its buttons, checkboxes and texts, inside a simulated
 * app. Each test opens the page, if need be with a prepared phone or with faults on certain
 * routes, and then acts as a customer would. Phone, service and faults can also change midway,
 * which has to happen before the press that is meant to meet them. Results are judged by what is
 * visible, and in one test also by the number of uploads.
 */
import { type Bench, renderInApp, type Situation } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { ContactsEntryPoint } from "./ContactsEntryPoint";

/**
 * The situation is spread last, so a test can replace the customer as well.
 */
const open = (situation?: Situation) =>
  renderInApp(<ContactsEntryPoint onDone={vi.fn()} />, { customer: "jane", ...situation });
const button = (app: Bench, name: string) => app.getByRole("button", { name, exact: true });
/**
 * Takes a pattern because tests give just part of a label, such as the start of a very long name.
 */
const box = (app: Bench, name: RegExp) => app.getByRole("checkbox", { name });

it("hands contacts over, takes one back and adds another", async () => {
  const app = await open();
  await button(app, "Import").click();
  // A number that nobody can call from elsewhere is none that the assistant could know.
  expect(box(app, /Voicemail/).query()).toBeNull();
  // Ticked before the search, to show that the tick survives while the row is filtered away.
  await box(app, /Ann Lee/).click();
  // The trailing blank is trimmed before the search; "ch" then finds Chidi.
  await app.getByRole("textbox").fill("ch ");
  // The list follows the field with a delay, so this waits for it before the next tick.
  await expect.element(box(app, /Ann Lee/)).not.toBeInTheDocument();
  await box(app, /Chidi/).click();
  await button(app, "Done").click();
  await expect.element(app.getByText("Contacts: 2")).toBeVisible();

  await button(app, "Remove Ann Lee").click();
  await expect.element(app.getByText("Contacts: 1")).toBeVisible();
  await button(app, "Add more").click();
  // Chidi is still handed over and therefore locked, while Ann was taken back and can be chosen
  // again.
  await expect.element(box(app, /Chidi/)).toBeDisabled();
  await expect.element(box(app, /Ann Lee/)).not.toBeChecked();
});

// The second book swaps the ids: Ada goes from 1 to 2 and Ben takes over 1. Matching by id would
// lock Ben instead of Ada, matching by "+15125550100" finds the right one.
it("knows on a new phone, whose address book has other ids, who was handed over on the last one", async () => {
  const book = (...ids: string[]) => ({
    contacts: ["Ada", "Ben"].map((name, index) => ({
      id: ids[index],
      name,
      firstName: name,
      phoneNumbers: [{ number: `(512) 555-010${index}` }],
    })),
  });
  const app = await open({ prepare: (world) => world.control("phone", book("1", "2")) });
  await button(app, "Import").click();
  await box(app, /Ada/).click();
  await button(app, "Done").click();
  await app.control("phone", book("2", "1"));
  await button(app, "Add more").click();
  await expect.element(box(app, /Ada/)).toBeDisabled();
  await box(app, /Ben/).click();
  await button(app, "Done").click();
  await expect.element(app.getByText("Contacts: 2")).toBeVisible();
});

it("lists who was handed over, though the service doesn't yet, and can take nobody back without an id", async () => {
  const app = await open();
  // Set after opening and before the upload, so the new contact is not yet in the list that the
  // service gives.
  await app.control("lag", { seconds: 60 });
  await button(app, "Import").click();
  await box(app, /Ann Lee/).click();
  await button(app, "Done").click();
  await expect.element(app.getByText("Contacts: 1")).toBeVisible();
  // Removal needs the id that the service assigns, and this row has none so far.
  await expect.element(button(app, "Remove Ann Lee")).toBeDisabled();
  await button(app, "Add more").click();
  // The lock depends on the number, so it works without that id.
  await expect.element(box(app, /Ann Lee/)).toBeDisabled();
});

// The deletion is answered with 404, yet the row has to go, and the customer is told to take
// another look.
it("lists nobody any more who was taken back on another phone", async () => {
  const app = await open({ faults: [{ route: "/*/delete-contacts", status: 404, arrives: true }] });
  await button(app, "Import").click();
  await box(app, /Ann Lee/).click();
  await button(app, "Done").click();
  await button(app, "Remove Ann Lee").click();
  await expect.element(app.getByText(/Take another look/)).toBeVisible();
  await expect.element(button(app, "Remove Ann Lee")).not.toBeInTheDocument();
});

it("keeps the ticks when the upload fails", async () => {
  // Fails a single time, so the second press of Done succeeds without another tick.
  const app = await open({ faults: [{ route: "POST /*/upload-contacts", status: 503, times: 1 }] });
  await button(app, "Import").click();
  await box(app, /Ann Lee/).click();
  await button(app, "Done").click();
  await expect.element(app.getByText("That didn’t work")).toBeVisible();
  await expect.element(box(app, /Ann Lee/)).toBeChecked();
  await button(app, "Done").click();
  await expect.element(app.getByText("Contacts: 1")).toBeVisible();
});

// Each name holds 2000 times " x", and every blank becomes "%20", so one contact takes over 8000
// encoded signs. That exceeds the 6000 of a portion, and Ada and Ben travel in separate uploads.
it.each([
  { when: "", faults: [] },
  { when: " also when the list can't be read", faults: [{ route: "/*/get-blocked-callers", status: 404 }] },
])("sends only those again that are still missing$when", async ({ faults }) => {
  // Too long for one address.
  const contacts = ["Ada", "Ben"].map((firstName, index) => ({
    id: firstName,
    firstName,
    name: firstName + " x".repeat(2000),
    phoneNumbers: [{ number: `512555010${index}` }],
  }));
  const app = await open({ prepare: (world) => world.control("phone", { contacts }) });
  // Taken before the spy is set, or the replacement would call itself.
  const { fetch } = globalThis;
  let uploads = 0;
  const refusal = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    // The counter rises for uploads alone, since other addresses end the condition early. The
    // second upload gets the 409, all else goes through.
    if (!String(url).includes("/upload-contacts") || ++uploads !== 2) return fetch(url, init);
    return new Response("{}", { status: 409 });
  });
  // Registered at once, so the real fetch comes back even if the test fails.
  onTestFinished(() => refusal.mockRestore());
  await button(app, "Import").click();
  for (const name of [/^Ada/, /^Ben/]) await box(app, name).click();
  // Comes after the page has loaded, so the fault hits the reading that follows the upload.
  await app.haveFaults(...faults);
  await button(app, "Done").click();
  await expect.element(app.getByText("Some contacts are still missing")).toBeVisible();
  // Ada's lock depends on a fresh list, so it is checked only where that list can be read.
  if (faults.length === 0) await expect.element(box(app, /^Ada/)).toBeDisabled();
  await app.haveFaults();
  await button(app, "Done").click();
  await expect.element(app.getByText("Contacts: 2")).toBeVisible();
  // Ada, Ben refused, Ben again. A repeated upload of Ada would make it four.
  expect(uploads).toBe(3);
});

// The upload succeeds and only the reading after it fails. Showing Import here would suggest that
// nobody was handed over.
it("asks for the list anew when it can't be read after contacts were handed over", async () => {
  const app = await open();
  await button(app, "Import").click();
  await box(app, /Ann Lee/).click();
  await app.haveFaults({ route: "/*/get-blocked-callers", status: 404 });
  await button(app, "Done").click();
  await expect.element(button(app, "Try again")).toBeVisible();
  expect(button(app, "Import").query()).toBeNull();
  await app.haveFaults();
  await button(app, "Try again").click();
  await expect.element(app.getByText("Contacts: 1")).toBeVisible();
});

// One request fails outright, the other gets a body without contacts. Both must end on the error
// page and not on an endless placeholder.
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
  // The stub records the message and keeps a real dialog from holding up the test.
  const told = vi.spyOn(window, "alert").mockReturnValue();
  await button(app, "Import").click();
  // The alert comes after an awaited request for permission, hence the wait.
  await vi.waitFor(() =>
    expect(told).toHaveBeenCalledWith(expect.stringContaining("access to your contacts")),
  );
});
