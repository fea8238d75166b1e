import type { FiberOfferAnswer } from "@quarvel/features/fiber/flow";
import type { GuestCall } from "../../frame/routes";
import { addressAt, type KnownAddress, knownAddresses } from "../shop/addresses";
import { fiberHomeAt, internetOffer } from "../shop/internetOffers";

/** What a fiber page is about: a place where its plans are sold in the app. */
export function fiberAddress({ query }: GuestCall): KnownAddress | undefined {
  const known = knownAddresses.find(({ glid }) => glid === query.addressId);
  return known?.coverage === "fiber" && known.peculiarity !== "onSiteOnly" ? known : undefined;
}

/** Answers for a typed address, a picked one or one that a link named. */
export function offerAt(call: GuestCall): FiberOfferAnswer {
  const known = addressAt(call.query);
  if (known?.coverage === "fiber" && !fiberHomeAt(call, known.glid)) return { addressId: known.glid };
  const { title = "", subTitle, price, button } = internetOffer(call, known?.coverage ?? "none", known?.glid);
  return {
    instead: {
      title,
      text: [subTitle, price && `$${price}`].filter(Boolean).join(" "),
      button: button?.type === "urlLink" ? { label: button.title, url: button.value ?? "" } : undefined,
    },
  };
}
