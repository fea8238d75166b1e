/*
 * Picks the one message that heads the internet page for a caller and an address. What the
 * customer already has there comes first: service on its way, then fiber in use, then Velora in
 * use. Only when none of these applies does the coverage decide between an offer with a price, a
 * refusal and a general invitation. Guests have no accounts, so for them it is the coverage alone
 * that counts.
 */
import type { InternetTopData } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { homePagePath } from "../household/links";
import { type Coverage, canHaveVelora, knownAddresses } from "./addresses";
import { internetPlans } from "./catalogue/internet";
import { legalContainerUrl } from "./legal";
import { shopPictureUrl } from "./pictures";
import { ORDERS_PATH } from "./site/parts";

/** The partner sells and bills it. */
const PARTNER_CENTS = 6_000;

/** The customer's internet of that kind at an address, in use or on its way. */
function homeAt({ customer }: GuestCall, kind: "fiber" | "fixedWireless", glid: string) {
  // Accounts hold no glid, so the home is matched by its street. An unknown glid leaves the street
  // undefined, which no account with a street equals.
  const street = knownAddresses.find((known) => known.glid === glid)?.street;
  // A cancelled home doesn't count, so its address gets offers again.
  return customer?.accounts.find(
    ({ status, internet }) =>
      status !== "cancelled" && internet?.kind === kind && internet.address.street === street,
  );
}

/**
 * Finds a home that still awaits its installation too; callers who need to tell the difference
 * look at its status.
 */
export const fiberHomeAt = (call: GuestCall, glid: string) => homeAt(call, "fiber", glid);

/** What the internet page leads with: an invitation, or what can be had at the address that was checked. */
export function internetOffer(call: GuestCall, coverage: Coverage | undefined, glid = ""): InternetTopData {
  const say = speaking(call);
  const image = shopPictureUrl(call, "gateway");
  // Prices come in cents and leave in dollars: 6000 becomes 60. A `title` passed as undefined
  // falls back to "See plans", which the Velora offer relies on for customers.
  const order = (cents: number, path: string, title = say("See plans", "Ver planes")) => ({
    image,
    price: cents / 100,
    button: { title, type: "urlLink", value: call.site + path },
    legalContainerUrl: legalContainerUrl("internet-offer"),
  });

  // For homes that are already served or ordered, so it carries neither a price nor legal text.
  const leadingTo = (title: string, value: string) => ({ image, button: { title, type: "urlLink", value } });
  const fiberHome = fiberHomeAt(call, glid);
  // Whoever has Velora where there is fiber may still change to that.
  const veloraHome = coverage === "fixedWireless" ? homeAt(call, "fixedWireless", glid) : undefined;
  // Has to come before the two checks below, which don't look at the status and would tell
  // somebody still waiting that the service is there. Where both homes exist, the fiber one
  // decides.
  if ((fiberHome ?? veloraHome)?.status === "awaitsInstallation")
    return {
      title: fiberHome
        ? say("Your fiber is on its way there", "Tu fibra está en camino")
        : say("Velora is on its way there", "Velora está en camino"),
      subTitle: say("See when it comes.", "Mira cuándo llega."),
      ...leadingTo(say("See my order", "Ver mi pedido"), call.site + ORDERS_PATH),
    };
  if (fiberHome)
    return {
      title: say("You have our fiber there", "Ya tienes nuestra fibra ahí"),
      subTitle: say(
        "To change its speed, choose another plan.",
        "Para cambiar la velocidad, elige otro plan.",
      ),
      ...leadingTo(say("Change plan", "Cambiar de plan"), `${call.site}/acctmgmt/internet/plan`),
    };
  if (veloraHome)
    return {
      title: say("You have Velora there", "Ya tienes Velora ahí"),
      subTitle: say("See how it works today.", "Mira cómo funciona hoy."),
      ...leadingTo(say("See my internet", "Ver mi internet"), call.site + homePagePath(veloraHome)),
    };

  const known = knownAddresses.find((address) => address.glid === glid);
  // Coverage by itself is not enough for Velora: a known address that `canHaveVelora` turns down
  // is treated as "none". An address that isn't among the known ones keeps its coverage. Homes
  // with Velora have returned above, so they are not told that the network doesn't reach them.
  switch (known && coverage === "fixedWireless" && !canHaveVelora(known) ? "none" : coverage) {
    case "fiber":
      return {
        title: say("Fiber is available", "Hay fibra disponible"),
        subTitle: say(
          "Up to 1,000 Mbps, both down and up, from",
          "Hasta 1,000 Mbps de bajada y de subida, desde",
        ),
        ...order(internetPlans.fiber300.monthlyCents, `/internet/fiber/${glid}`),
      };
    // Unlike the fiber and Velora offers, the path carries no glid, and the price is the constant
    // above instead of one from the catalogue.
    case "partnerFiber":
      return {
        title: say("Quellon fiber is available", "Hay fibra de Quellon"),
        subTitle: say(
          "Our partner gives you up to 500 Mbps, from",
          "Nuestro socio te ofrece hasta 500 Mbps, desde",
        ),
        ...order(PARTNER_CENTS, "/internet/quellon-fiber"),
      };
    case "fixedWireless":
      return {
        title: say("Velora is available", "Velora está disponible"),
        subTitle: say("Up to 300 Mbps over our 5G network, for", "Hasta 300 Mbps por nuestra red 5G, por"),
        ...order(
          internetPlans.velora.monthlyCents,
          `/internet/velora/${glid}`,
          // Its plans are shown to customers alone.
          call.customer ? undefined : say("Sign in to see plans", "Inicia sesión para ver planes"),
        ),
      };
    // There is nothing to order, so a label for trying another address takes the place of price
    // and button.
    case "none":
      return {
        title: say("We're not at this address yet", "Aún no llegamos a esta dirección"),
        subTitle: say(
          "Our network grows every month. Please check again later.",
          "Nuestra red crece cada mes. Vuelve a consultar más adelante.",
        ),
        image: shopPictureUrl(call, "plans"),
        checkAvailabilityLabel: say("Try another address", "Probar otra dirección"),
      };
    // Reached while no coverage is given, as before an address has been checked.
    default:
      return {
        title: say("Internet that keeps up", "Internet a tu ritmo"),
        subTitle: say(
          "See which plans and speeds you can get at home.",
          "Mira qué planes y velocidades hay para tu hogar.",
        ),
        image,
      };
  }
}
