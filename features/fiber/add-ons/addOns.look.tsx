/*
 * Sets up scenes of the fiber extras page, its details and its questions, in the newest and the
 * classic look. Each scene starts at the product page, presses Continue as a customer would, and
 * waits for the monthly total before it scrolls to the text it is about.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

/**
 * The second parameter of `renderScreen`, as typed for this screen.
 */
type Options = Parameters<typeof renderScreen<"FiberOffer">>[1];

const MAPLE_ROW = "GL4100";
const ORCHARD_CLOSE = "GL4114";

/**
 * Gives back a function, so nothing is rendered before the scene is run.
 */
const pageOf =
  (planId: string, shown: string, addressId = MAPLE_ROW, options?: Options) =>
  async () => {
    // The options are spread last: `params` among them would replace address and plan as a whole.
    const app = await renderScreen("FiberOffer", {
      customer: "nell",
      params: { addressId, planId },
      ...options,
    });
    await app.getByRole("button", { name: "Continue" }).click();
    await app.getByText("Monthly total").findElement();
    // The same words may stand on the page more than once; the first match is brought to the
    // middle.
    (await app.getByText(shown, { exact: true }).first().findElement()).scrollIntoView({ block: "center" });
    return app;
  };

const classic = (planId: string, shown: string, addressId = MAPLE_ROW) =>
  pageOf(planId, shown, addressId, { flagSet: "legacy" });

/**
 * `index` counts the "See details" links from zero, in page order.
 */
const detailsOf = (title: string, index: number) => async () => {
  const app = await pageOf("fiber-500", title)();
  await app.getByRole("link", { name: "See details" }).nth(index).click();
  await app.getByText("Speeds depend on walls, distance and your devices.").findElement();
};

async function questions(open: () => ReturnType<typeof renderScreen>) {
  const app = await open();
  await app.getByText("See our FAQ").click();
  await app.getByText("What does a repair cost?").click();
  await app.getByText("Phones and tablets").findElement();
}

export default {
  top: pageOf("fiber-500", "Make it yours"),
  lumaroPro: pageOf("fiber-500", "Lumaro Pro whole-home Wi-Fi"),
  extendersIncluded: pageOf("fiber-1000", "Wi-Fi extender"),
  protection: pageOf("fiber-300", "Home tech protection"),
  vexlon: pageOf("fiber-300", "Works from the first day"),
  technician: pageOf(
    "fiber-300",
    "It takes two to four hours. Somebody over 18 must be at home.",
    ORCHARD_CLOSE,
  ),
  // Wrapped in a function because `questions` starts work as soon as it is called, which would be
  // while the module loads.
  questions: () => questions(pageOf("fiber-300", "See our FAQ")),
  lumaroProDetails: detailsOf("Wi-Fi in every room", 0),
  classicTop: classic("fiber-500", "Make it yours"),
  classicIncluded: classic("fiber-1000", "Wi-Fi extender"),
  classicProtection: classic("fiber-500", "See our FAQ"),
  classicVexlon: classic("fiber-500", "Works from the first day"),
  classicQuestions: () => questions(classic("fiber-500", "See our FAQ")),
} satisfies Scenes;
