import type { FiberOfferAnswer } from "@quarvel/features/fiber/flow";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { addressAt, type KnownAddress, knownAddresses } from "../shop/addresses";
import { internetOffer } from "../shop/internetOffers";

/** What a fiber page is about: a place where its plans are sold in the app. */
export function fiberAddress({ query }: GuestCall): KnownAddress | undefined {
  const known = knownAddresses.find(({ glid }) => glid === query.addressId);
  return known?.coverage === "fiber" && known.peculiarity !== "onSiteOnly" ? known : undefined;
}

/** Answers for a typed address, a picked one or one that a link named. */
export function offerAt(call: GuestCall): FiberOfferAnswer {
  const known = addressAt(call.query);
  if (known && hasFiber(call, known)) return { instead: alreadyThere(call) };
  if (known?.coverage === "fiber") return { addressId: known.glid };
  const { title = "", subTitle, price, button } = internetOffer(call, known?.coverage ?? "none", known?.glid);
  return {
    instead: {
      title,
      text: [subTitle, price && `$${price}`].filter(Boolean).join(" "),
      button: button?.type === "urlLink" ? { label: button.title, url: button.value ?? "" } : undefined,
    },
  };
}

/** In use or on its way. */
const hasFiber = ({ customer }: GuestCall, { addressLine1 }: KnownAddress) =>
  customer?.accounts.some(
    ({ status, internet }) =>
      status !== "cancelled" && internet?.kind === "fiber" && internet.address.street === addressLine1,
  );

function alreadyThere(call: GuestCall): FiberOfferAnswer["instead"] {
  const say = speaking(call);
  return {
    title: say("You have our fiber there", "Ya tienes nuestra fibra ahí"),
    text: say("To change its speed, choose another plan.", "Para cambiar la velocidad, elige otro plan."),
    button: {
      label: say("Change plan", "Cambiar de plan"),
      url: `${call.site}/acctmgmt/internet/plan`,
    },
  };
}
