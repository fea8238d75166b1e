import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { openVeloraAt, press } from "@quarvel/features/wbb/testing";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { userEvent } from "vitest/browser";

const { IDM, OTP, WBB } = QUERY_API_ROUTES;
const DEMO_PIN = "246810";

const atCheckout = (app: Bench) => vi.waitFor(() => expect(app.route().name).toBe("WbbCheckout"));
const codeField = (app: Bench) => app.getByRole("textbox", { name: "Code of 6 characters" });

async function typeAddress(customer: string) {
  const app = await openVeloraAt("WbbConfiguration", { customer });
  await press(app, "Continue");
  await app.getByRole("textbox", { name: "Email address" }).fill("nell@example.com");
  await app.getByRole("checkbox").click();
  return app;
}

async function askForCode(customer: string) {
  const app = await typeAddress(customer);
  await save(app);
  return app;
}

const save = (app: Bench) => press(app, "Save and continue");

it("registers an e-mail address once its code is right, goes on, and never asks again", async () => {
  const app = await askForCode("nell");
  await codeField(app).fill("111111");
  await expect.element(app.getByText("That code isn't right. Please try again.")).toBeVisible();
  await expect.element(codeField(app)).toHaveValue("");
  await press(app, "Send a new code");
  await expect.element(app.getByText("A new code is on its way")).toBeVisible();
  expect(await app.journal(IDM.registerIdentity)).toEqual([]);

  await codeField(app).fill(DEMO_PIN);
  await atCheckout(app);
  await expect.element(app.getByText("Your email address is saved")).toBeVisible();
  expect(await app.journal(IDM.registerIdentity)).toMatchObject([
    { body: { emailAddress: "nell@example.com" } },
  ]);
  // The order names whoever has been registered a moment ago.
  expect(await app.journal(WBB.addItemsV2)).toMatchObject([{ body: { individualId: "individual-nell" } }]);

  rootNavigation.goBack();
  await press(app, "Continue");
  await atCheckout(app);
  expect(await app.journal(OTP.generatePin)).toHaveLength(2);
});

it("leads back from the code to all that was typed, and only from there out of the drawer", async () => {
  const app = await askForCode("nell");
  const address = app.getByRole("textbox", { name: "Email address" });
  await expect.element(codeField(app)).toBeVisible();
  await userEvent.keyboard("{Escape}");
  await expect.element(codeField(app)).not.toBeInTheDocument();
  await expect.element(address).toHaveValue("nell@example.com");
  await expect.element(app.getByRole("checkbox")).toBeChecked();

  await address.fill("nell@example.org");
  await save(app);
  await expect.element(app.getByText(/to nell@example\.org/)).toBeVisible();
  await press(app, "Change the address");
  await expect.element(codeField(app)).not.toBeInTheDocument();
  await expect.element(address).toHaveValue("nell@example.org");
  await userEvent.keyboard("{Escape}");
  await expect.element(address).not.toBeInTheDocument();
});

it("takes no more codes after too many wrong ones, and offers support", async () => {
  const app = await askForCode("nell");
  for (const wrong of ["111111", "222222", "333333", "444444", "555555"]) {
    await codeField(app).fill(wrong);
    await vi.waitFor(async () =>
      expect((await app.journal(OTP.validatePin)).at(-1)).toMatchObject({ body: { pin: wrong } }),
    );
    if (wrong !== "555555") await expect.element(codeField(app)).toHaveValue("");
  }
  await expect.element(app.getByText(/^Too many wrong codes/)).toBeVisible();
  await expect.element(codeField(app)).toHaveAttribute("readonly");
  await press(app, "Contact support");
  await vi.waitFor(() => expect(app.links().at(-1)?.url).toBe("native://vozidi"));
});

it("tells what is missing above its button, however large the text", async () => {
  const { style } = document.documentElement;
  style.fontSize = "200%";
  onTestFinished(() => void style.removeProperty("font-size"));
  const app = await openVeloraAt("WbbConfiguration", { customer: "cole" });
  await press(app, "Continue");
  await save(app);
  await expect.element(app.getByText("Something is missing")).toBeVisible();
  await untilQuiet();
  const button = app.getByRole("button", { name: "Save and continue" }).element();
  const { x, y, width } = button.getBoundingClientRect();
  expect(button.contains(document.elementFromPoint(x + width / 2, y + 2))).toBe(true);
});

it("keeps a typed number when it is refused, and says what is missing before", async () => {
  const app = await openVeloraAt("WbbConfiguration", { customer: "cole" });
  await press(app, "Continue");
  await save(app);
  await expect.element(app.getByText("Choose a number and tick the box below.")).toBeVisible();
  await app.getByRole("radio", { name: "5550100192" }).click();
  await press(app, "Enter another number");
  const field = app.getByRole("textbox", { name: "Phone number" });
  await field.fill("555010014");
  await app.getByRole("checkbox").click();
  await save(app);
  await expect.element(app.getByText("It takes ten digits.")).toBeVisible();

  await app.haveFaults({ route: `POST *${IDM.registerIdentity}`, status: 400 });
  await field.fill("5550100147");
  await save(app);
  await expect.element(app.getByText("That wasn't saved")).toBeVisible();
  await expect.element(field).toHaveValue("555.010.0147");

  await app.haveFaults();
  await save(app);
  await atCheckout(app);
  expect((await app.journal(IDM.registerIdentity)).at(-1)).toMatchObject({
    body: { primaryPhoneNumber: "5550100147", emailAddress: "cole@example.com" },
  });
});

it("takes silence for a code that was sent and a number that was saved, never for a code that is right", async () => {
  const silent = (route: string) => ({ route: `POST *${route}`, body: "", arrives: true });
  const app = await typeAddress("nell");
  await app.haveFaults(silent(OTP.generatePin), silent(OTP.validatePin), silent(IDM.registerIdentity));
  await save(app);
  await codeField(app).fill(DEMO_PIN);
  await expect
    .element(app.getByText("We couldn't check the code. Enter it again, or ask for a new one."))
    .toBeVisible();
  await press(app, "Send a new code");
  await expect.element(app.getByText("A new code is on its way")).toBeVisible();
  await app.haveFaults({ route: `POST *${OTP.generatePin}`, status: 504, arrives: true });
  await press(app, "Send a new code");
  await expect.element(app.getByText("A new code may be on its way")).toBeVisible();
  await app.haveFaults(silent(IDM.registerIdentity));
  await expect.element(codeField(app)).toHaveValue("");
  await codeField(app).fill(DEMO_PIN);
  await atCheckout(app);
});

it("knows by the customer's record that a number was saved whose answer was lost", async () => {
  const app = await openVeloraAt("WbbConfiguration", { customer: "cole" });
  await press(app, "Continue");
  await app.getByRole("radio", { name: "5550100192" }).click();
  await app.getByRole("checkbox").click();
  const lost = { route: `POST *${IDM.registerIdentity}`, status: 504, arrives: true };
  await app.haveFaults(lost, { route: `POST *${IDM.searchIdentity}`, status: 504 });
  await save(app);
  await expect.element(app.getByText("We don't know if that was saved")).toBeVisible();
  await app.haveFaults();
  await save(app);
  await atCheckout(app);
  expect(await app.journal(IDM.registerIdentity)).toHaveLength(1);
});

const NO_CODE_KNOWN = "We don't know if your code was sent";

it.each([
  { answer: "was lost", fault: { status: 504, arrives: true }, says: NO_CODE_KNOWN },
  { answer: "is an error by its own word", fault: { body: { status: "ERROR" } }, says: NO_CODE_KNOWN },
  {
    answer: "speaks of too many codes",
    fault: { body: { appStatusMsg: "ERR_MAX_CODES_ACTIVE" } },
    says: "That wasn't saved",
  },
])("keeps what was typed when the answer to a code $answer", async ({ fault, says }) => {
  const app = await typeAddress("nell");
  await app.haveFaults({ route: `POST *${OTP.generatePin}`, ...fault });
  await save(app);
  await expect.element(app.getByText(says)).toBeVisible();
  await expect.element(app.getByRole("textbox", { name: "Email address" })).toHaveValue("nell@example.com");
});
