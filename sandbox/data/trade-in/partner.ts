/*
 * Plays the trade-in partner: its catalogue, its offers and the data of a card that proposes a
 * trade-in. A model and a capacity become a device with a `modelCode`, and `offerFor` turns that
 * code back into a phone and a price. `makeOffer` does so on request, with the customer's answers
 * on the condition, while `tradeInCardData` does it at once for the phone in hand. Prices are
 * reckoned in cents and leave in dollars.
 */
import { setTimeout as pause } from "node:timers/promises";
import type {
  HylaBrand,
  HylaOffer,
  HylaOfferAnswer,
  HylaOfferBody,
  TradeInDevice,
  TradeInLabels,
} from "@quarvel/features/trade-in/offers";
import type { TradeInCardData } from "@quarvel/features/trade-in/option";
import { SECOND_MS } from "../../frame/clock";
import { fail, type GuestCall } from "../../frame/routes";
import { type Device, deviceNamed, devicePictureUrl } from "../shop/catalogue/devices";
import { stillToPay } from "../shop/oldPhone";
import {
  bringsRewardCard,
  conditionAnswersOf,
  type TradeInModel,
  tradeInCents,
  tradeInCode,
  tradeInCreditCents,
  tradeInModels,
  tradeInPhoneOf,
} from "../shop/tradeIns";
import type { WirelessLine } from "../wireless/lines";
import { tradeInLabelsOf } from "./labels";

/** How the partner answers in this browser, and which of its texts is missing. */
export const partnerOf = (call: GuestCall) =>
  call.state("the trade-in partner", (): { answers: "well" | "never"; without?: keyof TradeInLabels } => ({
    answers: "well",
  }));

/**
 * 512 gives "512GB", 1024 gives "1TB", and a storage of 0 gives "N/A".
 */
function capacityText(storageGb: number) {
  if (!storageGb) return "N/A";
  return storageGb < 1024 ? `${storageGb}GB` : `${storageGb / 1024}TB`;
}

/** One model in one capacity, as the partner's catalogue has it. */
export function tradeInDeviceOf(call: GuestCall, model: TradeInModel, storageGb: number): TradeInDevice {
  const cents = tradeInCents(model, storageGb);
  const known = deviceNamed(model.name);
  return {
    brandName: model.brand,
    name: model.name,
    capacity: capacityText(storageGb),
    modelCode: tradeInCode(model, storageGb),
    modelPrice: cents && cents / 100,
    image: known && devicePictureUrl(call, known),
  };
}

const hylaBrandsOf = (call: GuestCall): HylaBrand[] =>
  [...new Set(tradeInModels.map(({ brand }) => brand))].map((brandName) => ({
    brandName,
    models: tradeInModels
      .filter(({ brand }) => brand === brandName)
      .map((model) => ({
        name: model.name,
        productFamily: model.capacities.map(({ storageGb }) => tradeInDeviceOf(call, model, storageGb)),
      })),
  }));

function offerFor(modelCode: string, questions?: unknown[]): HylaOffer | undefined {
  const phone = tradeInPhoneOf(modelCode);
  // An unknown code or a phone without a price ends in no offer. A price of 0 still makes one, as
  // only undefined is turned away.
  const cents = phone && tradeInCents(phone.model, phone.storageGb, conditionAnswersOf(questions));
  if (!phone || cents === undefined) return undefined;
  const isCard = bringsRewardCard(phone.model, phone.storageGb);
  // A reward card is worth the market value itself: 20000 cents make a discount of 200. Bill
  // credits go through `tradeInCreditCents` first, so there the discount may differ from
  // `hylaMarketValue`.
  return {
    promoType: isCard ? "generictradein" : "tradein",
    discount: (isCard ? cents : tradeInCreditCents(cents)) / 100,
    hylaOfferCode: `HYLA-${modelCode}`,
    hylaMarketValue: cents / 100,
  };
}

/** The partner takes its time. */
export async function makeOffer(call: GuestCall) {
  const { modelCode, questions }: HylaOfferBody = call.body;
  await pause(SECOND_MS);
  // The wait comes first, so a failure takes as long as an answer. Having no offer is not a
  // failure: `promotions` is then empty.
  if (partnerOf(call).answers === "never") return fail(503);
  const offer = offerFor(modelCode, questions);
  return { wireless: { promotions: offer ? [offer] : [] } } satisfies HylaOfferAnswer;
}

/**
 * What a card needs to offer a trade-in: the partner's texts and catalogue, and its offer for the phone in hand.
 * A new line has none.
 */
export function tradeInCardData(
  call: GuestCall,
  inHand?: Pick<Device, "name" | "storageGb">,
  line?: WirelessLine,
): TradeInCardData {
  const { without } = partnerOf(call);
  const labels = tradeInLabelsOf(call);
  if (without) delete labels[without];
  const model = tradeInModels.find(({ name }) => name === inHand?.name);
  const device = model && inHand && tradeInDeviceOf(call, model, inHand.storageGb);
  // No condition answers are passed, since nobody has been asked yet.
  const offer = device?.modelCode ? offerFor(device.modelCode) : undefined;
  // The offer sits in `hylaOfferDetails`, not in the outer `promotions`, and the key is absent
  // without one. Its `productFamily` is a single device, unlike the list of capacities in
  // `hylaBrands`.
  return {
    labels,
    stillToPay: line && stillToPay(call, line),
    hylaBrands: hylaBrandsOf(call),
    promotions: [],
    legalDetails: { longLegalPath: "offers/trade-in" },
    ...(offer && { hylaOfferDetails: { productFamily: device, promotions: [offer] } }),
  };
}
