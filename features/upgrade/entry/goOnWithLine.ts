/*
 * Decides where an upgrade goes once its line is known: to a product page in the app, to the
 * choice of a new phone, or to the site. A line picked from several follows the call to action
 * that came with it, while an only line is judged by its own standing and the flags. In the app,
 * both ways meet in openNewPhone, which stores the line in the upgrade state before it navigates.
 * Ask canGoOnAtOnce before goOnWithOnlyLine, which does not check again that the line has an
 * address.
 */
import { isEligibleForUpgrade, trackAgnosticABTestSplit } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import {
  AgnosticStatusGroup,
  type FeatureFlagKey,
  featureFlagsManager,
  getAgnosticExperimentStatusGroup,
} from "@quarvel/core/flags";
import { AgnosticIntent, AgnosticPdpScreenName } from "@quarvel/features/buying/names";
import {
  openNativeWebView,
  sendAnalyticForTheCurrentDeviceNextButton,
} from "@quarvel/features/upgrade/order/items";
import {
  type DeviceSelectionItem,
  setOpenedFromNative,
  setSelectedDeviceParams,
  UpgradeEligibilityStatus,
  upgradeDeviceDispatch,
} from "@quarvel/features/upgrade/state";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { DeviceUpgradeStackScreenName as Names, type UpgradeParams } from "./names";

/** Upgrades and new lines may share one product page. Its customers see the newer rows, too. */
export const hasSharedProductPage = () =>
  getAgnosticExperimentStatusGroup() === AgnosticStatusGroup.GROUP_A_AGNOSTIC;

/** The customer has picked one of these lines. */
export function goOnWithLine(
  line: DeviceSelectionItem,
  lines: DeviceSelectionItem[],
  params: UpgradeParams,
): void {
  // From here on the standing is the one in deviceUpgradeInfo, for the tracking and for the next
  // screen alike.
  const picked = withStatus(line);
  const name = Names.CHOOSE_CURRENT_DEVICE;
  trackAgnosticABTestSplit(
    isEligibleForUpgrade(picked.eligible),
    name,
    name,
    getAgnosticExperimentStatusGroup(),
  );
  // A line with neither isNativeFlow nor a url opens nothing; its tap is still reported.
  const { isNativeFlow, url } = line.deviceUpgradeInfo?.callToAction ?? {};
  sendAnalyticForTheCurrentDeviceNextButton(picked, lines);
  if (isNativeFlow) openNewPhone(picked, params);
  else if (url) {
    const address = siteAddress(url, params);
    // The tap has been reported once already without an address. This second report adds the one
    // that is about to open.
    sendAnalyticForTheCurrentDeviceNextButton(picked, lines, address);
    openNativeWebView(address, line);
  }
}

const NATIVE_IF: Partial<Record<string, FeatureFlagKey>> = {
  [UpgradeEligibilityStatus.TRADE_IN_ELIGIBLE]: "SVC_SHOULD_REDIRECT_EARLY_UPGRADE_TO_NATIVE",
  [UpgradeEligibilityStatus.PAYTOPROMO]: "SVC_SHOULD_REDIRECT_PAYTOPROMO_TO_NATIVE",
  [UpgradeEligibilityStatus.PAYFULLRETAILPRICE]: "SVC_SHOULD_REDIRECT_PAYFULLRETAILPRICE_TO_NATIVE",
};

/** Where only one line is offered, its standing decides; what the back end keeps on the site stays there. */
function isNativeByStanding({ eligible = "", deviceUpgradeInfo }: DeviceSelectionItem): boolean {
  const isOn = featureFlagsManager.getFeatureFlag;
  // The order matters: this flag sends all to the site, even a fully eligible line. Next comes a
  // plain false from the back end; a missing isNativeFlow does not count as one and leaves the
  // choice to the standing.
  if (isOn("SVC_SHOULD_REDIRECT_ALL_DEVICE_UPGRADE_TO_WEB")) return false;
  if (deviceUpgradeInfo?.callToAction?.isNativeFlow === false) return false;
  // Standings outside the table have no flag and stay out of the app, except FULLY_ELIGIBLE, which
  // needs none. TRADE_IN_ELIGIBLE, for example, goes on in the app only while its flag is on.
  const flag = NATIVE_IF[eligible];
  return eligible === UpgradeEligibilityStatus.FULLY_ELIGIBLE || (!!flag && isOn(flag));
}

/**
 * For the site both are needed, an eligible line and its handOffURL; without the address
 * goOnWithOnlyLine would open the bare base address.
 */
export const canGoOnAtOnce = (line: DeviceSelectionItem): boolean =>
  isNativeByStanding(line) || (isEligibleForUpgrade(line.eligible) && !!line.handOffURL);

/** There is nothing to choose: the page that would list the lines gives its place to the next one. */
export function goOnWithOnlyLine(line: DeviceSelectionItem, params: UpgradeParams): void {
  if (isNativeByStanding(line)) openNewPhone(line, params, true);
  else {
    upgradeDeviceDispatch(setOpenedFromNative(true));
    openNativeWebView(siteAddress(line.handOffURL ?? "", params), line);
  }
}

/** The phone that a link has named comes with a new line. */
export function goOnWithNewLine({ skuId, newDeviceSkuId = skuId, ...params }: UpgradeParams): void {
  // If the link gives no newDeviceSkuId, its skuId is used. The page is replaced, so a step back
  // does not return to it.
  const { deepLinkAction, deepLinkPpoParam } = params;
  rootNavigation.replace(AgnosticPdpScreenName.AGNOSTIC_PDP, {
    agnosticIntent: AgnosticIntent.AAL,
    newDeviceSkuId,
    deepLinkAction,
    deepLinkPpoParam,
  });
}

/**
 * Overwrites the line's own eligible, even when the back end sent no status: the line then counts
 * as NONE_ELIGIBLE. The copy leaves the listed line unchanged.
 */
const withStatus = (line: DeviceSelectionItem): DeviceSelectionItem => ({
  ...line,
  eligible: line.deviceUpgradeInfo?.eligibilityStatus || UpgradeEligibilityStatus.NONE_ELIGIBLE,
});

/**
 * The path is joined to the base as it stands, so it has to bring its own leading slash, as in
 * /buy/upgrade/5550100194.
 */
const siteAddress = (path: string, { deepLinkPpoParam }: UpgradeParams) =>
  addPPODeeplinkParamUrl(appConfig.brenlowBaseUrl + path, deepLinkPpoParam);

function openNewPhone(line: DeviceSelectionItem, params: UpgradeParams, isOnlyLine = false) {
  upgradeDeviceDispatch(setSelectedDeviceParams(line));
  const { categoryName, deepLinkAction, deepLinkPpoParam, newDeviceProductKey } = params;
  // newDeviceSkuId wins over skuId. The phone that the line has now is line.skuId, a different
  // value.
  const skuId = params.newDeviceSkuId ?? params.skuId;
  const chosen = { deepLinkAction, deepLinkPpoParam, selectedTrevant: params.selectedTrevant };
  if (hasSharedProductPage())
    return rootNavigation.replace(AgnosticPdpScreenName.AGNOSTIC_PDP, {
      subscriber: line.deviceUpgradeInfo?.subscriberNumber ?? line.subscriberNumber,
      ban: line.ban,
      userDeviceSkuId: line.skuId,
      agnosticIntent: AgnosticIntent.UPGRADE,
      categoryName,
      isWirelessUser: true,
      ratePlanSoc: line.ratePlanCode,
      sdgSoc: line.sdgSoc,
      currentDeviceMake: line.make,
      lineName: line.nickName,
      newDeviceProductKey,
      newDeviceSkuId: skuId,
      ...chosen,
    });
  // On the older pages a customer who picked from a list can step back to it; an only line has no
  // list worth returning to. The shared page above replaces in both cases.
  const open = isOnlyLine ? rootNavigation.replace : rootNavigation.navigate;
  if (skuId) open("NativeUpgradePdp", { selectedDeviceParams: line, skuId, ...chosen });
  else open(Names.CHOOSE_NEW_DEVICE, { selectedDeviceParams: line, selectedTrevant: params.selectedTrevant });
}
