import { featureFlagsManager } from "@quarvel/core/flags";
import { getUrlParams } from "@quarvel/core/utils/urls";
import { FiberStackScreenName } from "@quarvel/features/fiber/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";

/** Links from outside the app may be kept on the site; those of its own always open the flow. */
export default function openFiber({ url = "", originalUrl, pageParams, isDeepLink }: LinkDescriptor): void {
  const useNative = !isDeepLink || featureFlagsManager.getFeatureFlag("SVC_FIBER_DEEPLINK_ENABLED");
  rootNavigation.navigate(FiberStackScreenName.FIBER_OFFER, {
    ...(originalUrl && { originalUrl }),
    ...getUrlParams(url),
    ...pageParams,
    isDeepLink,
    useNative,
  });
}
