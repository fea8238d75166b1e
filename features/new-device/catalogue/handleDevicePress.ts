/*
 * Decides where a pressed device leads and then reports the press. The outer call fixes the
 * customer and the page's selection, the inner one takes the device, so a list can pass the result
 * on as its press handler. openDevice tries the ways on in a fixed order: back to the page beneath
 * an overlay, out to the site, to the shared product page, or to the configuration of a new line.
 * What it returns goes into the report.
 */
import { AnalyticsManager, trackAgnosticABTestSplit, userUUID } from "@quarvel/core/analytics";
import { featureFlagsManager, getAgnosticExperimentStatusGroup } from "@quarvel/core/flags";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { NativeUrl } from "@quarvel/core/types";
import {
  setSelectedDeviceIconSource,
  wirelessPlanConfigurationDispatch,
} from "@quarvel/features/buying/choice";
import {
  AgnosticIntent,
  AgnosticPdpScreenName,
  BuyANewDeviceStackScreenName,
} from "@quarvel/features/buying/names";
import { isNewToWireless } from "@quarvel/features/support/state";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { openOnSite } from "@quarvel/frame/web/browser";
import { type DeviceSelectionParams, DeviceSelectionsDisplayType } from "../names";
import { agnosticDataOf } from "../visit";
import type { CatalogueDevice } from "./catalogue";

interface Selection {
  params?: DeviceSelectionParams;
  planGroupId?: string;
}

/** Takes a device of the catalogue to the step that follows, and reports the press. */
export const handleDevicePress =
  (UUID: string | undefined, selection: Selection) =>
  (device: CatalogueDevice): void => {
    // Runs for each press, also for a device without a linkClick, which is opened but sends no
    // click report.
    trackAgnosticABTestSplit(
      !!selection.params?.upgradeDeviceCatalogParams,
      "DeviceSelections",
      "BuyNewDevice",
      getAgnosticExperimentStatusGroup(),
    );
    // Opening comes before reporting because the report needs the address it returns; undefined
    // leaves the link's own address in place.
    const destination = openDevice(device, selection, UUID);
    const linkClick = device.analytics?.linkClick;
    if (!linkClick) return;
    AnalyticsManager.sendRNLinkClick({
      ...linkClick,
      linkDestinationUrl: destination ?? linkClick.linkDestinationUrl,
      optionalData: { [userUUID]: UUID, contentSKU: device.childSKU },
    });
  };

/** Answers with the address that reports know the next page by, where that is not the link's own. */
function openDevice(
  device: CatalogueDevice,
  { params = {}, planGroupId }: Selection,
  UUID: string | undefined,
): string | undefined {
  const { productId, cpopProductcode, childSKU, image, saleStatus, devicePDPUrl = "" } = device;
  const { displayType, previousRoute, deepLinkAction, deepLinkPpoParam } = params;
  const agnosticData = agnosticDataOf(params);
  // Stays undefined without agnosticData, and that later picks the configuration page. The
  // device's own keys come last and replace those of the visit, but only where the device has
  // them.
  const agnosticParams = agnosticData && {
    ...agnosticData,
    ...(cpopProductcode && { newDeviceProductKey: cpopProductcode }),
    ...(childSKU && { newDeviceSkuId: childSKU }),
  };

  // Comes before the flag is asked, so an overlay with a page to return to hands its choice back
  // even when devices are otherwise sold on the site.
  if (displayType === DeviceSelectionsDisplayType.OVERLAY && previousRoute) {
    const chosen = agnosticParams ?? { skuId: childSKU, productKey: productId };
    rootNavigation.navigate(screenFromServer(previousRoute), chosen);
    return undefined;
  }
  if (!featureFlagsManager.getFeatureFlag("SVC_ENABLE_NATIVE_DEVICE_SELECTION")) {
    void openOnSite(addPPODeeplinkParamUrl(devicePDPUrl, deepLinkPpoParam));
    return undefined;
  }
  wirelessPlanConfigurationDispatch(setSelectedDeviceIconSource(image ?? ""));
  // The plan group goes along only for the AAL intent. agnosticParams is spread last, so its
  // values win over the ones listed before it.
  if (agnosticParams) {
    rootNavigation.push(AgnosticPdpScreenName.AGNOSTIC_PDP, {
      deepLinkAction,
      deepLinkPpoParam,
      ...(agnosticParams.agnosticIntent === AgnosticIntent.AAL && { planGroupId }),
      ...agnosticParams,
    });
    return mobileConfigManager.getConfigValue("nativeUriToLinkDestinationUrlMap")[NativeUrl.AGNOSTIC_PDP];
  }
  rootNavigation.navigate(BuyANewDeviceStackScreenName.DEVICE_CONFIGURATION, {
    productKey: productId,
    skuId: childSKU,
    UUID,
    isNonWirelessUser: isNewToWireless(params?.isNonWirelessUser),
    saleStatus,
    planGroupId,
    deepLinkAction,
    deepLinkPpoParam,
  });
  return undefined;
}
