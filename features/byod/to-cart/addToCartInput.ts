/*
 * Builds the input for adding a customer's own phone to the cart. The item is the SIM, and the
 * phone travels along as a description in extraData. Missing commitment or plan values are logged,
 * but the input is still built and returned, so a caller can't tell from the result that something
 * was missing.
 */
import { logger } from "@quarvel/core/logger";
import {
  type ByodDeviceDetails,
  type CartItemId,
  itemIdOf,
  type LinePurchase,
  numberFieldsOf,
} from "@quarvel/features/buying/choice";
import { FlowType } from "@quarvel/features/buying/names";
import type { SimInfo } from "../byodService";

export interface OwnPhoneToAdd {
  simInfo: SimInfo;
  deviceDetails: ByodDeviceDetails;
  /**
   * Decides two things together: a card is sent without an offerId and without the eSIM fields of
   * extraData.
   */
  isPhysicalSim: boolean;
  /**
   * Sets losgType, and empties planGroupId even if a groupId is given.
   */
  isNonWirelessUser: boolean;
  /** The account's plans, which the line joins. */
  groupId?: string;
  /** Tells which number the line gets. */
  purchase: LinePurchase;
  /** The phone's line in the cart, if it has one: that one is changed. */
  line?: CartItemId;
}

/** What puts a customer's own phone into the cart: a SIM, with the phone that it is for. */
export function createAddToCartInput(phone: OwnPhoneToAdd) {
  const { simInfo, isPhysicalSim, isNonWirelessUser, groupId = "", purchase, line } = phone;
  // An empty text counts as missing, but the term "0" passes, because a text that isn't empty is
  // truthy.
  if (!simInfo.commitmentTerm || !simInfo.commitmentTermId)
    logger.error(
      "commitmentTerm or commitmentTermId is empty and probably wasnt returned by the getSimInfo call.  The add to cart call will fail.",
    );
  // A new customer has no plan to join yet, so only other lines are expected to have a group.
  if (!groupId && !isNonWirelessUser)
    logger.error(
      "planGroupId is empty and probably wasnt returned by the getCategories call.  The add to cart call will fail.",
    );
  // A line in the cart turns ADD into MODIFY and adds its IDs: losgid "12" with skuId "SKU9" gives
  // losgId "12" and itemId "12-li-SKU9". Spreading false or undefined adds nothing, so the
  // optional keys are absent, not undefined. The number's fields are spread last and would win
  // over a key of the same name.
  return {
    hylaTradeInIntentIndicator: false,
    itemsList: [
      {
        productId: simInfo.productId,
        continueCurrentCart: false,
        productGroup: "WIRELESS",
        productSKU: simInfo.productSku,
        quantity: 1,
        action: line ? "MODIFY" : "ADD",
        commitmentTerm: simInfo.commitmentTerm,
        commitmentTermId: simInfo.commitmentTermId,
        contractLength: simInfo.contractLength,
        contractType: simInfo.contractType,
        itemType: "DEVICE",
        losgType: isNonWirelessUser ? FlowType.NEW : FlowType.AL,
        planGroupId: isNonWirelessUser ? "" : groupId,
        extraData: extraDataOf(phone),
        ...(!isPhysicalSim && { offerId: simInfo.offerId }),
        ...(line && { losgId: line.losgid, itemId: itemIdOf(line) }),
      },
    ],
    serviceContext: { salesChannel: "WEB", salesChannelType: "NATIVEAPP" },
    shoppingContext: { paymentType: "postpaid" },
    ...numberFieldsOf(purchase),
  };
}

/**
 * Details that are undefined become empty texts, so the four phone fields are there for both kinds
 * of SIM. The EID is sent for an eSIM only, even if a phone that gets a card has one.
 */
function extraDataOf({ deviceDetails, isPhysicalSim }: OwnPhoneToAdd) {
  const { deviceType = "", model = "", imei = "", imeiType = "", eid = "" } = deviceDetails;
  const phone = { deviceTypeForByod: deviceType, edModel: model, imei_number: imei, imei_type: imeiType };
  return isPhysicalSim
    ? { ...phone, simType: "pSIM" }
    : { ...phone, simType: "eSIM", activation: true, eid, abpoptin: "true" };
}
