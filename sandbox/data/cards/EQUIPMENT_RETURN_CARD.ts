/*
 * Asks a customer whose internet account was cancelled to return the gateway, and explains how. It
 * fills the shared status card template, with the home's street as the line above the header.
 */
import type { StatusCardData } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";

const card: Card = (call) => {
  const say = speaking(call);
  const home = call.customer.accounts.find(({ status }) => status === "cancelled")?.internet;
  // No cancelled account, or one without internet, means there is nothing to return.
  if (!home) return undefined;
  // Both shops lead to the site's own store finder.
  const finder = `${call.site}/stores`;
  // The names in double brackets must equal the keys of `storeLinks` in both languages, as they
  // tie each name to its link.
  const data: StatusCardData = {
    icon: "delivery",
    eyebrow: home.address.street,
    header: say("Return your gateway", "Devuelve tu puerta de enlace"),
    description: say("It costs you nothing", "No tiene costo"),
    info: {
      title: say("How to return it", "Cómo devolverlo"),
      text: say(
        "Take the gateway and its power cord to [[UPS]] or a [[FedEx Store]], and give them your account number. They pack and ship it for you.",
        "Lleva la puerta de enlace y su cable a [[UPS]] o a una [[FedEx Store]] y dales tu número de cuenta. Ellos los empacan y los envían.",
      ),
      storeLinks: { UPS: finder, "FedEx Store": finder },
    },
  };
  return { template: "StatusCardTemplate", data };
};

export default card;
