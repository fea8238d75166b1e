/*
 * Lists the customer's home internet services, followed by links for help and for moving. With no
 * such service there is no card.
 */
import type { WbbCardData } from "@quarvel/features/account-overview/service-cards";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { internetServicesOf } from "../overview/internetServices";
import { clickOf } from "../overview/wording";

const card: Card = (call) => {
  const say = speaking(call);
  const services = internetServicesOf(call);
  if (services.length === 0) return undefined;
  // The title follows the customer's language, while the click is reported with the English text
  // and the bare path, so reports read the same in both languages.
  const link = (en: string, es: string, path: string) => ({
    scheme: "https://",
    url: call.site + path,
    title: say(en, es),
    adb_reporting: clickOf(en, path),
  });
  const data: WbbCardData = {
    eyebrow: say("Home internet", "Internet en casa"),
    services,
    links: [
      link("Get help with internet", "Ayuda con internet", "/support/internet"),
      link("Move your service", "Trasladar tu servicio", "/internet/moving"),
    ],
  };
  return { data };
};

export default card;
