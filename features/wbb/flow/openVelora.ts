import { getUrlParams } from "@quarvel/core/utils/urls";
import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";

const { VELORA_BUY_FLOW, WBB_CHECKOUT } = WbbStackScreenName;

/**
 * A link may name the address whose offer it wants, and so may a page of the site by its query. The cart's leads to the
 * checkout of what it holds.
 */
export default function openVelora({ url = "", pageParams }: LinkDescriptor): void {
  const { addressId, step } = { ...getUrlParams(url), ...pageParams } as {
    addressId?: string;
    step?: string;
  };
  const address = addressId ? { addressId } : undefined;
  if (step === "checkout") {
    rootNavigation.navigate(VELORA_BUY_FLOW, { address, screen: WBB_CHECKOUT, initial: false });
  } else {
    rootNavigation.navigate(VELORA_BUY_FLOW, { address });
  }
}
