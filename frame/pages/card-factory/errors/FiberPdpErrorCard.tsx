import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { MobileConfigurationKey } from "@quarvel/core/types";
import {
  buildFiberPlansUrlWithAddressQueryParam,
  FiberHandoffUrl,
} from "@quarvel/frame/pages/card-factory/links";

/** A fiber product that cannot be shown: the web's plans page takes over. */
export function FiberPdpErrorCard({ addressId }: { addressId?: string }) {
  const url = mobileConfigManager.getConfigValue<string>(MobileConfigurationKey.FIBER_PLANS_URL) ?? "";
  return (
    <FiberHandoffUrl replaceScreenInStack url={buildFiberPlansUrlWithAddressQueryParam(url, addressId)} />
  );
}
