/*
 * Builds the special offers for the fiber plans in the language of the call, as lists keyed by
 * plan id. The plan names come from the catalogue, and the icons from the drawings next door.
 */
import type { FiberOffer } from "@quarvel/features/fiber/product";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { internetPlans } from "../shop/catalogue/internet";
import { offerIconUrl } from "./offerIcons";

/** The smallest plan comes without any. */
export function offersByPlan(call: GuestCall): Record<string, FiberOffer[]> {
  const say = speaking(call);
  const offerDetailsLinkLabel = say("Offer details", "Detalles de la oferta");
  // Takes whole dollars, not cents: 100 gives "$100 reward card". The plan's name is worked into
  // the legal line and the HTML terms.
  const rewardCard = (dollars: number, plan: string): FiberOffer => ({
    title: say(`$${dollars} reward card`, `Tarjeta de regalo de $${dollars}`),
    shortLegal: say(`Yours with ${plan}`, `Tuya con ${plan}`),
    offerDetailsLinkLabel,
    offerDetailsContent: say(
      `<p>Order ${plan} and keep it for 30 days. Your card comes by mail within four weeks.<br><br>One card for each address that had no fiber from us in the last year.</p>`,
      `<p>Pide ${plan} y consérvalo 30 días. Tu tarjeta llega por correo en unas cuatro semanas.<br><br>Una tarjeta por dirección que no haya tenido nuestra fibra en el último año.</p>`,
    ),
    offerDetailsIconUrl: offerIconUrl(call, "reward-card-1"),
  });
  // Needs no parameters, as it goes with one plan only.
  const wifi: FiberOffer = {
    title: say("Wi-Fi in every room", "Wi-Fi en cada cuarto"),
    shortLegal: say("Worth $10 a month, and yours for free", "Vale $10 al mes y lo tienes sin costo"),
    offerDetailsLinkLabel,
    offerDetailsContent: say(
      "<p>Lumaro Pro and a Wi-Fi extender come with this plan, for as long as you keep it.</p>",
      "<p>Lumaro Pro y un extensor de Wi-Fi vienen con este plan mientras lo conserves.</p>",
    ),
    offerDetailsIconUrl: offerIconUrl(call, "piggy-bank"),
  };
  const { fiber500, fiber1000 } = internetPlans;
  // A plan without offers has no key at all, not an empty list. The order within a list counts,
  // because the product page builds its reports in the same order.
  return {
    [fiber500.id]: [rewardCard(100, fiber500.name)],
    [fiber1000.id]: [rewardCard(150, fiber1000.name), wifi],
  };
}
