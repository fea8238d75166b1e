import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { openManagePaymentMethods } from "@quarvel/features/payments/openers";
import { acceptTerms, addCard, openVeloraAt, press } from "@quarvel/features/wbb/testing";
import { type Bench, holdRequests, renderInApp, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { type Locator, userEvent } from "vitest/browser";

interface SentForm {
  form: string;
  /** Opens it and fills it in. */
  fill: () => Promise<Bench>;
  button: string;
  /** A part of the path that it is sent to. */
  path: string;
  /** All that a person may want to correct meanwhile: fields, boxes, and whatever opens more of them. */
  corrections: (app: Bench) => Locator[];
}

const veloraCheckout = async () => {
  const app = await openVeloraAt("WbbConfiguration");
  await press(app, "Continue");
  return app;
};

const FORMS: SentForm[] = [
  {
    form: "an address to deliver to",
    async fill() {
      const app = await veloraCheckout();
      await press(app, "Change");
      await app.getByRole("textbox", { name: "Street address" }).fill("75 Foundry Row");
      await app.getByRole("textbox", { name: "ZIP code" }).fill("78704");
      return app;
    },
    button: "Deliver here",
    path: "delivery-address",
    corrections: (app) =>
      ["Street address", /^Unit/, "ZIP code"].map((name) => app.getByRole("textbox", { name })),
  },
  {
    form: "an order of Velora",
    async fill() {
      const app = await veloraCheckout();
      await addCard(app);
      await acceptTerms(app);
      return app;
    },
    button: "Place order",
    path: QUERY_API_ROUTES.WBB.submitOrderV2,
    corrections: (app) => [
      app.getByRole("checkbox", { name: /^AutoPay and/ }),
      app.getByText("AutoPay and paperless billing").first(),
      app.getByRole("checkbox", { name: /Consumer Service Agreement/ }),
      app.getByText("My card"),
      app.getByRole("button", { name: "Change", exact: true }),
    ],
  },
  {
    form: "the phone number for an order",
    async fill() {
      const app = await openVeloraAt("WbbConfiguration", { customer: "cole" });
      await press(app, "Continue");
      await app.getByRole("radio", { name: "5550100192" }).click();
      await app.getByRole("checkbox").click();
      return app;
    },
    button: "Save and continue",
    path: QUERY_API_ROUTES.IDM.registerIdentity,
    corrections: (app) => [
      app.getByRole("radio", { name: "5550100191" }),
      app.getByText(/^Quarvel may contact me/),
      app.getByRole("button", { name: "Enter another number" }),
    ],
  },
  {
    form: "a stored card's AutoPay",
    async fill() {
      const app = await renderInApp(null, { customer: "jane" });
      await openManagePaymentMethods("004417285");
      await press(app, "Edit Travel card");
      await app.getByLabelText("Expiration date").fill("122039");
      await app.getByLabelText("Security code", { exact: true }).fill("7319");
      return app;
    },
    button: "Save",
    path: API_ROUTES.PAYMENTS.updateMethod,
    corrections: (app) =>
      ["Use this payment method for AutoPay", /^If my service is canceled/].flatMap((name) => [
        app.getByRole("checkbox", { name }),
        app.getByText(name),
      ]),
  },
  {
    form: "the name that callers hear",
    async fill() {
      const app = await renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer: "jane" });
      for (const step of ["Start", "Next", "Save", "Change name"]) await press(app, step);
      await app.getByRole("textbox", { name: "Name" }).fill("Janie");
      return app;
    },
    button: "Save",
    path: "/update-preferences",
    corrections: (app) => [app.getByRole("textbox", { name: "Name" })],
  },
  {
    form: "a rule of the smart home",
    async fill() {
      const app = await renderScreen("TessalyStack", { customer: "jane", flagSet: "new" });
      const starter = ["When None", "Garage door", /, is None$/, "open"];
      const action = ["Set None", "Floor lamp", /, to None$/, "on"];
      const another = ["Add an action", "Set None", "Front door lock", /, to None$/, "locked"];
      for (const step of ["Smart rules", ...starter, ...action, ...another]) await press(app, step);
      await app.getByRole("textbox").fill("Evening");
      return app;
    },
    button: "Save rule",
    path: QUERY_API_ROUTES.SMART_HOME.createAutomation,
    corrections: (app) => [
      app.getByRole("textbox"),
      app.getByRole("button", { name: /^Remove.*: Front door lock$/ }),
      app.getByRole("button", { name: "Set Front door lock" }),
      app.getByRole("button", { name: "Front door lock, to locked" }),
    ],
  },
];

/** What stands in all fields, what is ticked or chosen, and which windows are open to choose more. */
const entered = () =>
  [...document.querySelectorAll<HTMLElement>("input, textarea, [aria-checked], [aria-modal]")].map(
    (field) => (field as HTMLInputElement).value ?? field.ariaChecked,
  );

async function correct(place: Locator) {
  await userEvent.click(place, { force: true });
  await userEvent.keyboard("7");
}

it.each(FORMS)(
  "$form can't be changed while it is sent, and once it is refused holds all that was entered",
  async ({ fill, button, path, corrections }) => {
    const app = await fill();
    await untilQuiet();
    await app.haveFaults({ route: `POST *${path}*`, status: 400 });
    const answer = holdRequests(path);
    const before = entered();
    const send = app.getByRole("button", { name: button, exact: true });
    await send.click();
    await expect.element(send).toHaveAttribute("aria-busy", "true");
    for (const place of corrections(app)) {
      await correct(place);
      expect(entered()).toEqual(before);
    }

    answer();
    await expect.element(send).not.toHaveAttribute("aria-busy", "true");
    expect(entered()).toEqual(before);
    const [first] = corrections(app);
    if (first) await correct(first);
    expect(entered()).not.toEqual(before);
  },
);
