import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { buyNewDevicePDPActions, selectNewDevicePurchase } from "@quarvel/features/buying/choice";
import { cartModule, selectCartLines } from "@quarvel/features/cart";

/**
 * For a phone's page when it opens. Each phone is a purchase of its own, but one that lies in the cart without a plan
 * was left at the plan step: it changes its line and keeps its number. So does a step back to a page that is open.
 */
export async function beginNewDevice(productKey: string | undefined): Promise<void> {
  const begin = () => getAppDispatch()(buyNewDevicePDPActions.beginPurchase());
  const { cartItemId } = getAppSelector(selectNewDevicePurchase);
  if (!productKey || cartItemId?.phoneWithoutPlan !== productKey) return void begin();

  const isGone = () => getAppSelector(selectCartLines)?.every(({ losgId }) => losgId !== cartItemId.losgid);
  // Ordered or removed on the site, unless the cart has only not been read since. If it can't be, the next add asks it.
  if (isGone()) await cartModule.fetchCartMetaData();
  const isStillMeant = getAppSelector(selectNewDevicePurchase).cartItemId?.losgid === cartItemId.losgid;
  if (isStillMeant && isGone()) begin();
}
