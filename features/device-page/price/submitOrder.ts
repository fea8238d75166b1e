import { appConfig } from "@quarvel/core/config";
import { sessionValue } from "@quarvel/core/session";
import { type CartItemId, forgetExtras } from "@quarvel/features/buying/choice";
import { AddOnCardFlowTypes, AgnosticIntent, type NextStep } from "@quarvel/features/buying/names";
import { getVariantPriceDetails } from "@quarvel/features/buying/price";
import {
  addNewDeviceToCart,
  type CartOutcome,
  fitAddOns,
  hasLeftCart,
  linesInCart,
  lookInCart,
  newLineIn,
} from "@quarvel/features/buying/to-cart";
import { submitOrder, type UpgradeOrderAnswer } from "@quarvel/features/upgrade/order/hand-off";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import type { DevicePageState, PriceSummaryCardData } from "../devicePage";
import { getAgnosticDeviceItem } from "./deviceItem";

/** The phone in the cart, and where the purchase goes on. */
export interface SubmitResult {
  losgIds: string;
  handOffURL: string;
  nextStep?: NextStep;
}

/** Puts the phone into the cart as it was put together on the page: on a new line, or on the one that is upgraded. */
export async function agnosticSubmitOrder(
  page: DevicePageState,
  data: PriceSummaryCardData,
): Promise<CartOutcome<SubmitResult>> {
  const isAALIntent = page.agnosticIntent === AgnosticIntent.AAL;
  const { selectedSku = "", productKey = "", subscriber, selectedInstallment, selectedTrevant } = page;
  const { price, ...terms } =
    getVariantPriceDetails(data.variants, selectedSku, selectedInstallment, selectedTrevant) ?? {};
  const isNonWirelessUser = !page.isWirelessUser;
  const itemFor = (cartItemId?: CartItemId) =>
    getAgnosticDeviceItem({
      isAALIntent,
      ...terms,
      productId: data.variants?.[selectedSku]?.productId,
      productSKU: selectedSku,
      productKey,
      ctn: subscriber,
      planGroupId: page.planGroupId,
      cartItemId,
      isNonWirelessUser,
    });

  if (isAALIntent) {
    const hylaTradeInInfo = page.selectedTradeIn?.hylaTradeInInfo;
    const outcome = await addNewDeviceToCart({
      skuId: selectedSku,
      productKey,
      itemFor,
      hylaTradeInInfo,
      isNonWirelessUser,
    });
    if (outcome.kind !== "added") return outcome;
    const losgIds = outcome.added;
    return { ...outcome, added: { losgIds, handOffURL: data.handOffURL ?? "" } };
  }

  // What a page of the older upgrade knows besides does not belong to this order.
  const order = { ban: page.ban, subscriber, selectedTradeIn: page.selectedTradeIn };
  const outcome = await orderUpgrade(subscriber, selectedSku, () =>
    submitOrder(order, data, {
      ...itemFor(),
      action: "ADD",
      losgType: "UP",
      contractLength: Number(terms.contractLength),
      ctn: subscriber ?? "",
    }),
  );
  if (outcome.kind !== "added") return outcome;
  const { losgIds = "", handOffURL = "", nextStep } = outcome.added;
  // Not in the phone's own order: a case that has just sold out would have the phone refused.
  const flowType = AddOnCardFlowTypes.NATIVE_UPGRADE;
  const isFit = await fitAddOns({ losgId: losgIds, flowType, subscriber, productKey, isNonWirelessUser });
  return { kind: "added", added: { losgIds, handOffURL, nextStep }, areExtrasOpen: !isFit };
}

/** By the number that is upgraded, the cart's line that its last order got. */
const lastLines = sessionValue(() => new Map<string, string>());

/**
 * Takes the place of the number's former upgrade, whose extras go with it. So a lost answer is looked up in the cart:
 * the next page needs no more of it than the line. An upgrade that was taken out of the cart leaves the next one none.
 */
async function orderUpgrade(
  subscriber = "",
  skuId: string,
  send: () => Promise<CartOutcome<UpgradeOrderAnswer>>,
): Promise<CartOutcome<UpgradeOrderAnswer>> {
  const lastLine = lastLines.value.get(subscriber);
  if (lastLine && (await hasLeftCart(lastLine))) forgetExtras(subscriber);
  const linesBefore = await linesInCart();
  const sent = await send();
  const hasLine = sent.kind !== "added" || !!sent.added.losgIds;
  const outcome = await lookInCart(hasLine ? sent : { kind: "unknown", reason: "no line" }, (lines) => {
    const line = newLineIn(lines, { skuId, linesBefore });
    return line && { losgIds: line.losgId };
  });
  if (outcome.kind === "added") lastLines.value.set(subscriber, outcome.added.losgIds ?? "");
  // The lost order may have replaced that line in the cart, and the new one's id isn't known.
  if (outcome.kind === "unknown") lastLines.value.delete(subscriber);
  return outcome;
}

/** The site's cart with the line that was added last. */
export const constructAalHandoffUrl = (handOffURL: string, losgId: string, ppo?: string): string =>
  addPPODeeplinkParamUrl(`${appConfig.brenlowBaseUrl}${handOffURL}&isByod=false&edit=${losgId}`, ppo);
