import type { InternetTopData } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import type { Coverage } from "./addresses";
import { internetPlans } from "./catalogue/internet";
import { legalContainerUrl } from "./legal";
import { shopPictureUrl } from "./pictures";

/** The partner sells and bills it. */
const PARTNER_CENTS = 6_000;

/** What the internet page leads with: an invitation, or what can be had at the address that was checked. */
export function internetOffer(call: GuestCall, coverage: Coverage | undefined, glid = ""): InternetTopData {
  const say = speaking(call);
  const image = shopPictureUrl(call, "gateway");
  const order = (cents: number, path: string) => ({
    image,
    price: cents / 100,
    button: { title: say("See plans", "Ver planes"), type: "urlLink", value: call.site + path },
    legalContainerUrl: legalContainerUrl("internet-offer"),
  });

  switch (coverage) {
    case "fiber":
      return {
        title: say("Fiber is available", "Hay fibra disponible"),
        subTitle: say(
          "Up to 1,000 Mbps, both down and up, from",
          "Hasta 1,000 Mbps de bajada y de subida, desde",
        ),
        ...order(internetPlans.fiber300.monthlyCents, `/internet/fiber/${glid}`),
      };
    case "partnerFiber":
      return {
        title: say("Quellon fiber is available", "Hay fibra de Quellon"),
        subTitle: say(
          "Our partner brings you up to 500 Mbps, from",
          "Nuestro socio te ofrece hasta 500 Mbps, desde",
        ),
        ...order(PARTNER_CENTS, "/internet/quellon-fiber"),
      };
    case "fixedWireless":
      return {
        title: say("Velora is available", "Velora está disponible"),
        subTitle: say("Up to 300 Mbps over our 5G network, for", "Hasta 300 Mbps por nuestra red 5G, por"),
        ...order(internetPlans.velora.monthlyCents, `/internet/velora/${glid}`),
      };
    case "none":
      return {
        title: say("We're not at this address yet", "Aún no llegamos a esta dirección"),
        subTitle: say(
          "Our network grows every month. Please check again later.",
          "Nuestra red crece cada mes. Vuelve a consultar más adelante.",
        ),
        image: shopPictureUrl(call, "plans"),
        button: { title: say("Try another address", "Probar otra dirección"), type: "sheetManager" },
      };
    default:
      return {
        title: say("Internet that keeps up", "Internet a tu ritmo"),
        subTitle: say(
          "See which plans and speeds you can get at home.",
          "Mira qué planes y velocidades hay para tu hogar.",
        ),
        image,
        checkAvailabilityLabel: say("Check availability", "Ver disponibilidad"),
      };
  }
}
