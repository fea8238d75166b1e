/*
 * Sets up scenes of the offer screen, each an async function that renders it for one customer at a
 * given address. pageAt brings a text to the middle of the view, and opened presses a link to show
 * what lies behind it.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

type Options = Parameters<typeof renderScreen<"FiberOffer">>[1];

const pageAt = (addressId: string, shown: string, options?: Options) => async () => {
  // Naming a plan makes it the chosen one where it is sold; opened names none.
  const params = { addressId, planId: "fiber-1000" };
  const app = await renderScreen("FiberOffer", { customer: "nell", params, ...options });
  // The price bar has to be there before the scroll.
  await app.getByText("Continue").first().findElement();
  (await app.getByText(shown).first().findElement()).scrollIntoView({ block: "center" });
};

const opened = (link: string, options?: Options) => async () => {
  const app = await renderScreen("FiberOffer", {
    customer: "nell",
    params: { addressId: "GL4100" },
    ...options,
  });
  await app.getByText(link).first().click();
};

const classic: Options = { flagSet: "legacy" };

export default {
  ring: pageAt("GL4100", "with AutoPay"),
  offers: pageAt("GL4100", "$150 reward card"),
  terms: opened("Offer details"),
  reward: opened("$100 reward card"),
  classicInternet: pageAt("GL4115", "One price, everything in it", classic),
  classicRing: pageAt("GL4115", "with AutoPay", classic),
  classicFilms: pageAt("GL4115", "A gateway that guards", classic),
} satisfies Scenes;
