/*
 * Stores which phone number the customer wants for a purchase, and turns that stored choice into
 * fields for a cart request. The screen name picks the set of actions or the selector: the BYOD
 * page has its own, and every other name falls to those of the new-device purchase. Choices of a
 * number pass through one function that dispatches the selection and then the details given with
 * it, while the discount and the clearing are dispatched directly. On the way out, the stored
 * option decides which details are read.
 */
import { getAppDispatch } from "@quarvel/core/store";
import { NumberPortInSelectionEnum, ScreenName } from "@quarvel/features/buying/names";
import { byodPDPActions, selectByodPurchase } from "./byodPurchase";
import type { ForPhone } from "./extras";
import type {
  KeepMyNumberPortInDetails,
  LinePurchase,
  NewNumberPortInDetails,
  NumberPortInSelection,
  PortInDiscount,
} from "./linePurchase";
import { buyNewDevicePDPActions, selectNewDevicePurchase } from "./newDevicePurchase";

interface NumberChoice {
  selection: NumberPortInSelection;
  keepMyNumberPortInDetails?: KeepMyNumberPortInDetails;
  newNumberPortInDetails?: NewNumberPortInDetails;
}

/**
 * Must test the screen name just as `selectPurchaseOf` does, or a choice would be written to one
 * purchase and read from the other.
 */
const actionsOf = (screenName: string) =>
  screenName === ScreenName.BYOD_PDP_PAGE ? byodPDPActions : buyNewDevicePDPActions;

/** Reads the purchase of the named product page. */
export const selectPurchaseOf = (screenName: string) =>
  screenName === ScreenName.BYOD_PDP_PAGE ? selectByodPurchase : selectNewDevicePurchase;

/** Stores a choice for the purchase of the named product page. Details that are not given stay as they were. */
export function dispatchSetNumberPortInSelection(
  { selection, keepMyNumberPortInDetails, newNumberPortInDetails }: NumberChoice,
  screenName: string = ScreenName.AAL_PDP_PAGE,
): void {
  const dispatch = getAppDispatch();
  const actions = actionsOf(screenName);
  dispatch(actions.setNumberPortInSelection(selection));
  // Only a missing value is skipped: an empty object is truthy and is dispatched too.
  if (keepMyNumberPortInDetails) dispatch(actions.setKeepMyNumberPortInDetails(keepMyNumberPortInDetails));
  if (newNumberPortInDetails) dispatch(actions.setNewNumberPortInDetails(newNumberPortInDetails));
}

export const clearNumberPortInSelection = (screenName: string = ScreenName.AAL_PDP_PAGE): void => {
  getAppDispatch()(actionsOf(screenName).clearNumberPortInSelection());
};

export const updateNumberPortInSelection = (selection: NumberPortInSelection, screenName: string): void =>
  dispatchSetNumberPortInSelection({ selection }, screenName);

export const updatePortInDiscount = (discount: PortInDiscount & ForPhone, screenName: string): void => {
  getAppDispatch()(actionsOf(screenName).setPortInDiscount(discount));
};

/**
 * Without an `offerId` the selection still goes out, with that field undefined.
 */
export const updatePortInKeepMyNumberSelection = (
  keepMyNumberPortInDetails: KeepMyNumberPortInDetails,
  screenName: string,
  offerId?: string,
): void =>
  dispatchSetNumberPortInSelection(
    { selection: { option: NumberPortInSelectionEnum.KEEP_MY_NUMBER, offerId }, keepMyNumberPortInDetails },
    screenName,
  );

export const updatePortInNewNumberSelection = (
  newNumberPortInDetails: NewNumberPortInDetails,
  screenName: string,
): void =>
  dispatchSetNumberPortInSelection(
    { selection: { option: NumberPortInSelectionEnum.NEW_NUMBER }, newNumberPortInDetails },
    screenName,
  );

/** The two fields of a cart request that tell which number the new line gets; neither before the choice. */
export function numberFieldsOf({
  numberPortInSelection: { option },
  keepMyNumberPortInDetails,
  newNumberPortInDetails,
}: Pick<
  LinePurchase,
  "numberPortInSelection" | "keepMyNumberPortInDetails" | "newNumberPortInDetails"
>): NumberFields {
  // Has to come before the test below, which takes any option but KEEP_MY_NUMBER for a new number.
  if (option === NumberPortInSelectionEnum.NOTHING_SELECTED) return {};
  return option === NumberPortInSelectionEnum.KEEP_MY_NUMBER
    ? {
        portInIntentIndicator: true,
        checkoutNumberSelection: getKeepMyNumberPortInDetails(keepMyNumberPortInDetails),
      }
    : {
        portInIntentIndicator: false,
        checkoutNumberSelection: getNewNumberPortInDetails(newNumberPortInDetails),
      };
}

export interface NumberFields {
  portInIntentIndicator?: boolean;
  checkoutNumberSelection?: { ctn: string } | Required<NewNumberPortInDetails>;
}

/**
 * Keeps the digits alone, so "(555) 010-1234" becomes "5550101234". Missing details or a missing
 * `ctn` give an empty string; null has no default and would throw at `replace`.
 */
export const getKeepMyNumberPortInDetails = ({ ctn = "" }: KeepMyNumberPortInDetails = {}) => ({
  ctn: ctn.replace(/\D/g, ""),
});

/**
 * Fills each missing field with an empty string, which is what lets the result count as
 * `Required<NewNumberPortInDetails>`.
 */
export const getNewNumberPortInDetails = ({
  areaCode = "",
  serviceAreaId = "",
  city = "",
  zipCode = "",
}: NewNumberPortInDetails = {}) => ({ areaCode, serviceAreaId, city, zipCode });
