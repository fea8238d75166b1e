import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";

/** A link may name the address whose offer it wants. */
export default function openVelora({ pageParams }: LinkDescriptor): void {
  const addressId = pageParams?.addressId as string | undefined;
  rootNavigation.navigate(WbbStackScreenName.VELORA_BUY_FLOW, addressId ? { address: { addressId } } : {});
}
