/*
 * Decides whether buying a phone goes on in the app's native flow or stays on the site. Both
 * exported functions find the device first and answer ON_SITE when it is unknown or the
 * SVC_ENABLE_AGNOSTIC flag is off. A link can also need a customer's line that is ready for an
 * upgrade, while a page address needs only a model on sale. The answer for the app carries its
 * parameters in contextParams.
 */
import { AgnosticIntent } from "@quarvel/features/buying/names";
import type { AgnosticPdpParams, EligibilityAnswer } from "@quarvel/features/device-page";
import { guarded } from "../../frame/guards";
import type { GuestCall } from "../../frame/routes";
import { deviceOf, modelOf, showpieceOf } from "../shop/catalogue/devices";
import { isReadyToUpgrade, standingOf } from "../upgrade/eligibility";
import { allLinesOf } from "../wireless/lines";
import { modelsFor } from "./phone";

const ON_SITE: EligibilityAnswer = { isHandled: false };

const inApp = (contextParams: AgnosticPdpParams): EligibilityAnswer => ({
  isHandled: true,
  url: "native://agnosticPdp",
  isEligibleForAgnosticNativeFlow: true,
  contextParams,
});

/**
 * A guest without a customer gives false, and so does a wireless account with no lines.
 */
const hasWireless = ({ customer }: GuestCall) =>
  !!customer?.accounts.some(({ type, lines }) => type.includes("wireless") && lines.length > 0);

/** Only a link that leaves nothing open leads past the lines, which tell of a lock, and the catalogue. */
export function eligibilityOfLink(call: GuestCall): EligibilityAnswer {
  const { agnosticIntent, subscriberNumber, newDeviceSkuId } = call.body;
  const phone = deviceOf(newDeviceSkuId);
  if (!phone || !call.flags.SVC_ENABLE_AGNOSTIC) return ON_SITE;
  if (agnosticIntent === AgnosticIntent.AAL)
    return inApp({ agnosticIntent, isWirelessUser: hasWireless(call), newDeviceSkuId: phone.sku });
  // An upgrade concerns one line, so without a number there is nothing to check.
  if (!subscriberNumber) return ON_SITE;
  return guarded((customerCall) => {
    const line = allLinesOf(customerCall).find(({ ctn }) => ctn === subscriberNumber);
    // An upgrade that has a sitePath stays on the site even when the line is ready.
    const isReady = line && isReadyToUpgrade(customerCall, line) && !standingOf(customerCall, line).sitePath;
    if (!isReady) return ON_SITE;
    return inApp({
      agnosticIntent: AgnosticIntent.UPGRADE,
      isWirelessUser: true,
      subscriber: line.ctn,
      ban: line.ban,
      userDeviceSkuId: line.device.sku,
      currentDeviceMake: line.device.maker,
      newDeviceSkuId: phone.sku,
    });
  }, call);
}

/** A phone's page on the site. Whoever has no line yet can only want a new one. */
export function eligibilityOfPage(call: GuestCall): EligibilityAnswer {
  // Takes the last path part without its ending: "/buy/phones/abc.html?x=1" gives "abc". No match
  // leaves the name undefined, and the answer is ON_SITE.
  const name = /\/buy\/phones\/([^/?#]+?)(\.html)?([?#]|$)/.exec(call.body.pdpWebUrl ?? "")?.[1];
  const model = modelsFor(call).find(({ id }) => id === modelOf(name)?.id);
  if (!model || !call.flags.SVC_ENABLE_AGNOSTIC) return ON_SITE;
  const isWirelessUser = hasWireless(call);
  return inApp({
    isWirelessUser,
    categoryName: model.category,
    newDeviceProductKey: model.id,
    newDeviceSkuId: showpieceOf(model).sku,
    ...(!isWirelessUser && { agnosticIntent: AgnosticIntent.AAL }),
  });
}
