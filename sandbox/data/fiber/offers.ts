import type { FiberOffer } from "@quarvel/features/fiber/product";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { internetPlans } from "../shop/catalogue/internet";

/** The smallest plan comes without any. */
export function offersByPlan(call: GuestCall): Record<string, FiberOffer[]> {
  const say = speaking(call);
  const offerDetailsLinkLabel = say("Offer details", "Detalles de la oferta");
  const rewardCard = (dollars: number, plan: string): FiberOffer => ({
    title: say(`$${dollars} reward card`, `Tarjeta de regalo de $${dollars}`),
    shortLegal: say(`Yours with ${plan}`, `Tuya con ${plan}`),
    offerDetailsLinkLabel,
    offerDetailsContent: say(
      `<p>Order ${plan} and keep it for 30 days. Your card comes by mail within four weeks.<br><br>One card for each address that had no fiber from us in the last year.</p>`,
      `<p>Pide ${plan} y consérvalo 30 días. Tu tarjeta llega por correo en unas cuatro semanas.<br><br>Una tarjeta por dirección que no haya tenido nuestra fibra en el último año.</p>`,
    ),
    iconName: "RewardCard1",
  });
  const bundle: FiberOffer = {
    title: say("20% off with wireless", "20% menos con móvil"),
    shortLegal: say("For lines on an unlimited plan", "Para líneas con plan ilimitado"),
    offerDetailsLinkLabel,
    offerDetailsContent: say(
      "<p>Have fiber and an unlimited wireless plan on one bill, and pay 20% less for your internet from the second month on.</p>",
      "<p>Ten fibra y un plan móvil ilimitado en una misma factura y paga 20% menos por tu internet desde el segundo mes.</p>",
    ),
    iconName: "PiggyBank",
  };
  const { fiber500, fiber1000 } = internetPlans;
  return {
    [fiber500.id]: [rewardCard(100, fiber500.name)],
    [fiber1000.id]: [rewardCard(150, fiber1000.name), bundle],
  };
}
