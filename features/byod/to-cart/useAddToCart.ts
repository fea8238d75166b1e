/*
 * Puts the customer's own phone into the cart and moves on to the next page. A press first checks
 * that the phone, the number choice and the SIM are settled, then hands the phone to useAdd, which
 * is given three functions: one that adds the line, one that goes on and one that tells of a
 * failure. Adding gathers the SIM product and the plan group, sends the line and reports the
 * outcome. What it returns on success is all that going on needs, either to open a plan page in
 * the app or to hand over to the site.
 */
import { FlowCodeValues, type FormResponse } from "@quarvel/core/analytics";
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { type ByodDeviceDetails, selectByodPurchase } from "@quarvel/features/buying/choice";
import { NumberPortInSelectionEnum } from "@quarvel/features/buying/names";
import { tellObstacle } from "@quarvel/features/buying/obstacles";
import {
  addLineToCart,
  type CartOutcome,
  CartReason,
  conflictCodeOf,
  leaveProductPage,
  type MissedAdd,
  planPageAfter,
  removePDPFromNavigateState,
  showQuarvelToastGeneralErrorAndGoToCart,
  tellMissedLine,
  useAdd,
  type WebRedirectionToast,
} from "@quarvel/features/buying/to-cart";
import { isNewToWireless } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { openOnSite } from "@quarvel/frame/web/browser";
import { useEffect, useRef } from "react";
import { getPlanGroupId, getSimInfo, type SimInfo } from "../byodService";
import type { ByodProductParams } from "../names";
import { simOf } from "../sim/simOf";
import { useGetByodCategoriesQuery } from "../state";
import { text } from "../texts";
import { createAddToCartInput } from "./addToCartInput";
import { sendAddToCartAnalyticsEvent } from "./reports";

export interface ByodCartCardData {
  labels?: { addToCart?: string };
  /** The site's page that goes on with the purchase: a path that holds a "?" already. */
  handOffURL?: string;
  addToCartFormEvent?: FormResponse;
  /** Said when the phone does not go together with what the cart holds. */
  webRedirectionToast?: WebRedirectionToast;
}

/** There is no SIM to sell with the phone. */
const NO_SIM = "no SIM";

/** The one way on from the product page, and what it still waits for. */
export function useAddToCart(page: ByodProductParams, data: ByodCartCardData, openSimChoice: () => void) {
  // The phone comes from the page's parameters, while the number and fulfillment choices come from
  // the store.
  const { deviceDetails } = page;
  const { numberPortInSelection, fulfillmentSelection } = useAppSelector(selectByodPurchase);
  const sim = simOf({ deviceDetails, fulfillmentSelection });
  const isNumberAsked = useFeatureFlagEnabled("SVC_NUMBER_PORT_IN");
  // Whoever has no wireless service yet may leave it open whatever the flag says that decides it for bought phones.
  const isNumberOpen =
    isNumberAsked &&
    numberPortInSelection.option === NumberPortInSelectionEnum.NOTHING_SELECTED &&
    !isNewToWireless(page.isNonWirelessUser);
  const { data: categories } = useGetByodCategoriesQuery();

  const simInfo = useRef<Promise<SimInfo | undefined>>(undefined);
  // Asked for once when the page opens, so that the answer is usually on its way before the first
  // press. The ref keeps the promise itself, and setting it draws nothing anew.
  useEffect(() => {
    simInfo.current = getSimInfo();
  }, []);

  // Resolves to an outcome for a missing SIM too, so that the failure reaches tellFailure with its
  // own reason and no request for a line is made.
  async function add(device: ByodDeviceDetails): Promise<CartOutcome<AddedPhone>> {
    // An early answer that came back empty is not final: it is asked for once more at the press.
    const soldWith = (await simInfo.current) ?? (await getSimInfo());
    if (!soldWith) return { kind: "refused", reason: NO_SIM };
    const isNew = isNewToWireless(page.isNonWirelessUser);
    // The group already loaded with the categories wins. Without it a customer new to wireless
    // gets an empty string and causes no request, and for others it is fetched here. It may still
    // end up undefined.
    const groupId = categories?.planGroupId ?? (isNew ? "" : (await getPlanGroupId())?.planGroupId);
    // Read from the store after the waits above, not taken from the last drawing, so that the body
    // carries the choices as they stand now.
    const purchase = getAppSelector(selectByodPurchase);
    const isPhysicalSim = sim.kind === "card";
    const outcome = await addLineToCart({
      purchase: "byod",
      skuId: soldWith.productSku,
      path: API_ROUTES.BRING_YOUR_DEVICE.addToCart,
      bodyFor: (line) =>
        createAddToCartInput({
          ...{ simInfo: soldWith, deviceDetails: device, isPhysicalSim, purchase, line, groupId },
          isNonWirelessUser: isNew,
        }),
    });
    const losgId = outcome.kind === "added" ? outcome.added : "";
    // The id is appended with "&", which works only because the path already holds a "?":
    // "/buy?step=2" and line "L1" give "/buy?step=2&edit=L1".
    const handOff = `${data.handOffURL ?? ""}&edit=${losgId}`;
    // Sent for failures as well as successes, and only when the card's data bring a template for
    // it.
    if (data.addToCartFormEvent)
      sendAddToCartAnalyticsEvent({
        addToCartFormEvent: {
          ...data.addToCartFormEvent,
          linkDestinationUrl: appConfig.brenlowBaseUrl + handOff,
        },
        outcome,
        isPhysicalSim,
        deviceDetails: device,
        option: purchase.numberPortInSelection.option,
      });
    // Without a path from the card handOff stays undefined here, though the string built above is
    // never empty. goOn relies on that to tell that the site cannot take over.
    return outcome.kind === "added"
      ? { kind: "added", added: { losgId, handOff: data.handOffURL && handOff, device, groupId, isNew } }
      : outcome;
  }

  const { send, isSending } = useAdd({
    add,
    goOn,
    tell: (missed, pageKey) => tellFailure(missed, data, pageKey),
  });

  // The order decides what the customer hears first: the phone, then the number, and only then the
  // SIM choice, which opens instead of an obstacle being told. The phone is passed along as an
  // argument, so add needs no check of its own.
  function press() {
    if (!deviceDetails) return tellObstacle(text("byod.phoneMissing"));
    if (isNumberOpen) return tellObstacle(text("byod.numberMissing"));
    if (!sim.kind) return openSimChoice();
    void send(deviceDetails);
  }

  // The same three conditions that stop a press. Keep them in step with press, or the page will
  // look ready when a press is held up.
  return { press, isSending, isIncomplete: !deviceDetails || isNumberOpen || !sim.kind, sim };
}

/**
 * A missing SIM ends here with its own words. The other failures go on to tellMissedLine, and a
 * missing line first takes the product page out of the navigation state.
 */
function tellFailure(missed: MissedAdd, { webRedirectionToast }: ByodCartCardData, pageKey: string) {
  if (missed.reason === NO_SIM) return tellObstacle(text("byod.simNotLoaded"));
  if (missed.reason === CartReason.NO_LINE) removePDPFromNavigateState(false, pageKey);
  const isConflict = missed.reason === CartReason.CONFLICT || conflictCodeOf(missed.error);
  // The words are about the cart's other things: they would call a failure a success.
  tellMissedLine(missed, isConflict ? webRedirectionToast : undefined);
}

interface AddedPhone {
  losgId: string;
  /** Of the site, where the card's data name it. */
  handOff?: string;
  device: ByodDeviceDetails;
  groupId: string | undefined;
  isNew: boolean;
}

/**
 * Runs with what add returned, not with the state of a later drawing. A plan page in the app goes
 * first, then the site, and with neither the customer gets a general error and the cart.
 */
function goOn({ losgId, handOff, device, groupId, isNew }: AddedPhone, pageKey: string) {
  const planPage = planPageAfter("ByodNativePDP");
  if (!planPage) {
    if (!handOff) return showQuarvelToastGeneralErrorAndGoToCart();
    // The flow code follows the same isNew that add used for the request, so both describe the
    // same kind of customer.
    const pageLoad = { flowCode: isNew ? FlowCodeValues.DSNEW : FlowCodeValues.DSAAL };
    return leaveProductPage(pageKey, () => openOnSite(handOff, { isBehindLoader: true, pageLoad }));
  }
  // The navigation is passed as a function, so leaveProductPage has it in hand together with the
  // key of the page to leave.
  return leaveProductPage(pageKey, () =>
    rootNavigation.navigate(planPage, {
      edModel: device.model,
      model: device.displayMessage,
      planGroupId: groupId,
      monthlyPrice: 0,
      todayPrice: 0,
      losgID: losgId,
      isByod: true,
      isNonWirelessUser: isNew,
    }),
  );
}
