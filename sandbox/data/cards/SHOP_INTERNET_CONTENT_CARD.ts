/*
 * Fills the internet shop page, before and after a visitor has entered an address. The query's
 * `addressLine1` drives it: it decides whether an address is looked up, and the resulting coverage
 * then shapes the offer, the benefits and the analytics. The three action cards at the bottom are
 * there in each case.
 */
import type { InternetContentData } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { linkClick } from "../services/reports";
import { addressAt, streetOf } from "../shop/addresses";
import { internetOffer } from "../shop/internetOffers";

const PAGE_URL = "/myquarvelapp/virtual/shop/internet";

export default forGuests((call): { data: InternetContentData } => {
  const say = speaking(call);
  // An empty `addressLine1` counts as no address, just like a missing one. A missing `zip` becomes
  // an empty string, so the address bar gets a string either way.
  const { addressLine1, zip = "" } = call.query;
  const address = addressLine1 ? addressAt(call.query) : undefined;
  // Undefined means that nobody asked about an address; "none" means that one was asked about and
  // no coverage was found. An address that `addressAt` does not know therefore ends as "none", not
  // as undefined.
  const coverage = addressLine1 ? (address?.coverage ?? "none") : undefined;
  const benefits = [
    {
      iconId: "speedTest",
      title: say("No data caps", "Sin límite de datos"),
      text: say("Stream, work and play all month.", "Mira, trabaja y juega todo el mes."),
    },
    {
      iconId: "checkShield",
      title: say("Security included", "Seguridad incluida"),
      text: say("Your gateway blocks harmful sites.", "Tu puerta de enlace bloquea sitios dañinos."),
    },
    {
      iconId: "piggyBank",
      title: say("One clear price", "Un precio claro"),
      text: say("No annual contract, no equipment fees.", "Sin contrato anual ni cargos por equipo."),
    },
  ];
  // Coverage "none" removes the benefits but keeps the address bar, which is built from the query
  // and so does not depend on a successful lookup. Without `addressLine1` the last spread adds
  // nothing.
  return {
    data: {
      shopInternetLottieCardData: internetOffer(call, coverage, address?.glid),
      shopInternetHoverCard:
        coverage === "none" ? undefined : { title: say("With every plan", "Con cada plan"), benefits },
      shopInternetActionCardsData: [
        {
          title: say("Rather talk to someone?", "¿Prefieres hablar con alguien?"),
          text: say(
            "We help you choose, daily from 8 AM to 9 PM.",
            "Te ayudamos a elegir, todos los días de 8 AM a 9 PM.",
          ),
          button: { title: say("Call us", "Llámanos"), type: "phoneCall", value: "8005550100" },
        },
        {
          title: say("Moving soon?", "¿Te mudas pronto?"),
          text: say("See what you can get at your new home.", "Mira qué hay para tu nuevo hogar."),
          button: { title: say("Enter new address", "Escribir nueva dirección"), type: "sheetManager" },
        },
        {
          title: say("Better together", "Mejor juntos"),
          text: say(
            "See what you save with your phones here, too.",
            "Mira cuánto ahorras si también traes tus teléfonos.",
          ),
          button: { title: say("See deals", "Ver ofertas"), type: "urlLink", value: `${call.site}/deals` },
        },
      ],
      ...(addressLine1 && {
        addressBar: {
          address: { addressLine1: streetOf(call.query), zip },
          analytics: { linkClickAnalytics: linkClick("Change address", PAGE_URL) },
        },
        shopInternetAnalyticsData: {
          submitEventData: {
            ...linkClick("Check availability", PAGE_URL),
            optionalData: { eventCode: "myQuarvel_Check_Avail_Submit", availability: coverage },
          },
        },
      }),
    },
  };
});
