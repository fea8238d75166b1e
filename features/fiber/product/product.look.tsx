import { renderScreen, type Scenes } from "@quarvel/testing/screens";

type Options = Parameters<typeof renderScreen<"FiberOffer">>[1];

const pageAt = (addressId: string, shown: string, options?: Options) => async () => {
  const params = { addressId, planId: "fiber-1000" };
  const app = await renderScreen("FiberOffer", { customer: "nell", params, ...options });
  await app.getByText("Continue").first().findElement();
  (await app.getByText(shown).first().findElement()).scrollIntoView({ block: "center" });
};

const classic: Options = { flagSet: "legacy" };

export default {
  films: pageAt("GL4100", "Light, all the way home"),
  ring: pageAt("GL4100", "with AutoPay"),
  offers: pageAt("GL4100", "$150 reward card"),
  included: pageAt("GL4100", "Unlimited data"),
  classicInternet: pageAt("GL4115", "One price, everything in it", classic),
  classicRing: pageAt("GL4115", "with AutoPay", classic),
  classicRewards: pageAt("GL4115", "Special offers", classic),
  classicFilms: pageAt("GL4115", "A gateway that guards", classic),
} satisfies Scenes;
