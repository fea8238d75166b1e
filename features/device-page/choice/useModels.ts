import { AgnosticIntent } from "@quarvel/features/buying/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import type { DevicePageState, ModelsCardData } from "../devicePage";
import type { AgnosticPdpParams } from "../names";
import { useProductKey } from "./useProductKey";

/** The phones that the page can show instead, and the way to all of them. */
export function useModels({ models, analytics }: ModelsCardData) {
  const { getSkeletonState } = useSkeletonUtils();
  const productKey = useProductKey(
    (skuId) => models?.find(({ defaultSkuId }) => defaultSkuId === skuId)?.pkey,
  );

  return {
    productKey,
    choose(model: { productKey: string; defaultSkuId?: string }) {
      if (model.productKey === productKey) return;
      reportClick(analytics?.modelLinkClick);
      // As the catalogue does: one that names the first phone again would else change nothing.
      rootNavigation.setParams({
        newDeviceProductKey: model.productKey,
        newDeviceSkuId: model.defaultSkuId,
      });
    },
    openCatalogue: () => openCatalogueOver(getSkeletonState() as DevicePageState),
  };
}

/** The catalogue lies over the page, which gets the chosen phone. */
export function openCatalogueOver(page: DevicePageState): void {
  const { agnosticIntent, isWirelessUser, ban, subscriber } = page;
  // Handed back with the phone, in the place of the page's own parameters.
  const agnosticData: AgnosticPdpParams = {
    ...rootNavigation.getCurrentRouteParams<AgnosticPdpParams>(),
    newDeviceProductKey: undefined,
    newDeviceSkuId: undefined,
    agnosticIntent,
    isWirelessUser,
  };
  // The page may have been opened from a catalogue, which stays beneath it.
  rootNavigation.push("BuyANewDevice", {
    screen: "DeviceSelection",
    params: {
      agnosticData,
      displayType: "overlay",
      previousRoute: "AgnosticPdp",
      ...(agnosticIntent === AgnosticIntent.UPGRADE && {
        upgradeDeviceCatalogParams: { ban, ctn: subscriber, skuId: page.userDeviceSkuId },
      }),
    },
  });
}
