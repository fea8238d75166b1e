/*
 * Lists scenes of the hub's pages and cards, each a function that renders its scene when called.
 * Most go through `of`, which turns a line number and a customer into render options, with "jane"
 * as the customer unless told otherwise.
 */
import { renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";

const JANE = "5550100142";
const THEO = "5550100143";
const DEVICE = "wirelessDeviceDetailsPage";

const of = (lineNumber: string, customer = "jane") => ({
  customer,
  flagSet: "new" as const,
  params: { lineNumber },
});
/**
 * An undefined `customer` is passed on as it is, and the default in `of` then takes over.
 */
const card = (name: string, lineNumber = JANE, customer?: string) =>
  renderCard(name, of(lineNumber, customer));

/**
 * Presses the buttons one after another, awaiting each, since a later one may appear through an
 * earlier press. `last()` picks the last match in the page.
 */
async function pressing(name: string, ...buttons: (string | RegExp)[]) {
  const app = await card(name);
  for (const button of buttons) await app.getByRole("button", { name: button }).last().click();
}

/**
 * The fault is matched by card name, so the plan page's other card requests go through.
 */
const withFault = (name: string, fault: { status?: number; delayMs?: number }) =>
  renderScreen("wirelessPlanDetailsPage", {
    ...of(JANE),
    faults: [{ route: "GET */cards", query: { cardNames: name }, ...fault }],
  });

export default {
  device: () => renderScreen(DEVICE, of(JANE)),
  plan: () => renderScreen("wirelessPlanDetailsPage", of(THEO)),
  planDetails: () => pressing("MY_PLAN_CARD", "See plan details", /hotspot/),
  costDetails: () => pressing("MY_PLAN_CARD", "See cost details", /Protection and add-ons/),
  addOns: () => card("DEVICE_HUB_ADDONS_CARD"),
  bubbles: () => pressing("USAGE_DEVICE_DETAILS_CARD", /Hotspot/),
  protection: () => card("DEVICE_PROTECTION_CARD"),
  unprotected: () => card("DEVICE_PROTECTION_CARD", THEO),
  installments: () => pressing("DEVICE_HUB_INSTALLMENTS_CARD", "Installment plan details"),
  checkup: () => card("SERVICE_CHECKUP_CARD", "5550100144"),
  options: () => card("OPTIONS_AND_SETTINGS_CARD"),
  upgrade: () => card("DEVICE_HUB_UPGRADE_CARD"),
  recentlyViewed: () => card("SLIM_RECENTLY_VIEWED_CARD"),
  loading: () => withFault("MY_PLAN_CARD", { delayMs: 60_000 }),
  failedCard: () => withFault("USAGE_CARD", { status: 400 }),
  onHold: () => renderScreen(DEVICE, of("5550100184", "studio")),
  suspended: () => renderScreen("wirelessPlanDetailsPage", of("5550100155", "omar")),
} satisfies Scenes;
