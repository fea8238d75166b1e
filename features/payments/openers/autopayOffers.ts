/*
 * Fetches the extras that go with one account's autopay and puts them in the store: discount,
 * promotions, eligibility and the method being charged. Each loader dispatches the account number
 * with its own field alone, and returns nothing, so a caller finds the outcome only in the store.
 * The feature flags are read at each call.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { isEnrolledIn, ServiceIcons } from "@quarvel/features/payments/model";
import {
  getAutopayDiscount,
  getManageAutoPayData,
  getProductDetails,
  retrieveAutopayEligibility,
} from "@quarvel/features/payments/service";
import { billAndPaymentDispatch as dispatch, setAutopayOffers } from "@quarvel/features/payments/state";

// Nobody waits for these. After a failure nothing is offered, not even what an earlier answer said.

export async function retrieveAutopayDiscounts(accountNumber: string): Promise<void> {
  const isOn = featureFlagsManager.getFeatureFlag("SVC_ENABLE_AUTOPAY_DISCOUNT");
  // With the flag off no request goes out, and the empty list leaves `answer` undefined. The
  // dispatch below still runs, with an undefined discount.
  const [, answer] = isOn ? await getAutopayDiscount(accountNumber) : [];
  dispatch(setAutopayOffers({ accountNumber, discount: answer?.discount }));
}

export async function retrieveProductDetails(
  accountNumber: string,
  isAutoPayEnrolled?: boolean,
): Promise<void> {
  const [, answer] = await getProductDetails("TENDER_TYPE", accountNumber, isAutoPayEnrolled);
  dispatch(setAutopayOffers({ accountNumber, promotions: answer?.promotions }));
}

export async function getAutopayEligibility(accountNumber: string): Promise<void> {
  const [, answer] = await retrieveAutopayEligibility(accountNumber);
  dispatch(setAutopayOffers({ accountNumber, isEligible: answer?.isEligible }));
}

/** Learns which method autopay charges, for the page that edits one. */
export async function getManageAutopay(accountNumber: string, serviceName?: string): Promise<void> {
  const [, answer] = await getManageAutoPayData({ selectedAcct: accountNumber, serviceName });
  // An answer may go on naming the method of an autopay that has ended.
  const autoPayMethodId = answer && isEnrolledIn(answer) ? answer.autoPayMethodId : undefined;
  dispatch(setAutopayOffers({ accountNumber, autoPayMethodId }));
}

/**
 * Both internet bills share one flag, so they show or hide their promotions together.
 */
const PROMOTION_FLAGS = {
  [ServiceIcons.WIRELESS]: "SVC_SHOW_TENDER_TYPE_PROMOTIONS_WIRELESS",
  [ServiceIcons.INTERNET_AND_HOME]: "SVC_SHOW_TENDER_TYPE_PROMOTIONS_OSTREL",
  [ServiceIcons.INTERNET_AND_HOME_AND_TV]: "SVC_SHOW_TENDER_TYPE_PROMOTIONS_OSTREL",
  [ServiceIcons.DRAVIEL]: "SVC_SHOW_TENDER_TYPE_PROMOTIONS_DRAVIEL",
} as const;

export function shouldShowTenderTypePromotion(serviceIcon: ServiceIcons | undefined): boolean {
  // The cast lets any icon be looked up. One without an entry, such as "calendar", or no icon at
  // all, gives undefined, and the result is false without a flag being asked.
  const flag = PROMOTION_FLAGS[serviceIcon as keyof typeof PROMOTION_FLAGS];
  return Boolean(flag && featureFlagsManager.getFeatureFlag(flag));
}
