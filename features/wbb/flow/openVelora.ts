import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";

const { VELORA_BUY_FLOW, WBB_CHECKOUT } = WbbStackScreenName;

/** A link may name the address whose offer it wants; the cart's leads to the checkout of what it holds. */
export default function openVelora({ pageParams = {} }: LinkDescriptor): void {
  const { addressId, step } = pageParams as { addressId?: string; step?: string };
  const address = addressId ? { addressId } : undefined;
  if (step === "checkout") {
    rootNavigation.navigate(VELORA_BUY_FLOW, { address, screen: WBB_CHECKOUT, initial: false });
  } else {
    rootNavigation.navigate(VELORA_BUY_FLOW, { address });
  }
}
