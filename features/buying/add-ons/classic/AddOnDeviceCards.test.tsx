/*
 * Walks through purchases on rendered screens, from the product page over the plan step to the
 * add-ons page. One test lets the add-ons skeleton fail; the other goes from purchase to purchase
 * in one app and looks at what stands beside each phone. The helpers take the last match, which
 * matters when more than one screen holds the same words.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const press = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
const choose = (app: Bench, name: RegExp) => app.getByRole("radio", { name }).last().click();

/**
 * Ends only once the route is `AddOnPage`, so that the checks after it don't look at the plan
 * step.
 */
async function choosePlan(app: Bench) {
  await app.getByText("Unlimited Extra").last().click();
  await press(app, "Continue");
  await expect.poll(() => app.route().name).toBe("AddOnPage");
}

it("shows no plans in the place of extras that don't load", async () => {
  const app = await renderScreen("AgnosticPdp", {
    customer: "jane",
    flagSet: "new",
    params: { agnosticIntent: "AAL" },
    faults: [{ route: "*", query: { skeletonId: "aalAddOnsPdp" }, status: 503 }],
  });
  // The fault is bound to one skeleton id, so these steps still load.
  await choose(app, /No thanks/);
  await press(app, "Continue");
  await choosePlan(app);
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
});

/** The drawing that stands in for a missing picture has no colors. */
function shownBeside(app: Bench, phone: string) {
  const name = app.getByText(phone, { exact: true }).last().query();
  // An `img`, or an `svg` with a gradient in it, counts as a picture; with neither found the
  // result is empty and the poll goes on.
  const shown = name?.parentElement?.parentElement?.querySelector("svg, img");
  return shown && (shown.matches("img, :has(linearGradient)") ? "picture" : "drawing");
}

it("shows the phone that is bought, and no other one's picture beside a phone that has none", async () => {
  const app = await renderScreen("AgnosticPdp", {
    customer: "jane",
    flagSet: "new",
    params: { agnosticIntent: "AAL" },
  });
  await choose(app, /No thanks/);
  await press(app, "Continue");
  await choosePlan(app);
  await expect.poll(() => shownBeside(app, "Lumo 12")).toBe("picture");
  // Kept for the way back to this purchase after another phone was shown.
  const { params } = app.route() as { params: { context: { losgId: string } } };

  await app.openLink("/buy/phones/trail-mini");
  await choose(app, /Add a line/);
  await choose(app, /No thanks/);
  await press(app, "Continue");
  await choosePlan(app);
  await expect.poll(() => shownBeside(app, "Trail Mini")).toBe("drawing");

  rootNavigation.navigate("AddOnPage", params);
  await expect.poll(() => shownBeside(app, "Lumo 12")).toBe("picture");
  // This spells the line `losgID`, which `lineOf` reads when there is no `losgId`.
  const ownPhone = { isByod: true, model: "Slate 8", losgID: params.context.losgId };
  rootNavigation.navigate("BYODWirelessPlanPageFS", ownPhone);
  await choosePlan(app);
  await expect.poll(() => shownBeside(app, "Slate 8")).toBe("drawing");
});
