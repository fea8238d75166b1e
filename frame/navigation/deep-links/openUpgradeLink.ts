import { appConfig } from "@quarvel/core/config";
import { DeeplinkLoaderService } from "@quarvel/frame/navigation/deep-link-loader";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { filter, firstValueFrom } from "rxjs";
import {
  buildDeepLinkUpgradeDeviceWebviewLink,
  buildSeoUpgradeDeviceWebviewLink,
  buildUpgradeDeviceNativeLink,
  extractDeviceNameFromDeepLinkURL,
  extractDeviceNameFromSeoLinkURL,
  getUpgradableDeviceSkuid,
  getUpgradableDevices,
  isUserEligibleForDeviceUpgrade,
} from "./deviceUpgrade";
import { parseLink } from "./parseLink";
import { checkIfUserLoggedInAndPromptIfNot } from "./signInPrompt";

export const openSeoLink = (url: string) =>
  openUpgrade(url, extractDeviceNameFromSeoLinkURL(url), () => shopPageOf(url));

export const openDeepLink = (url: string) =>
  openUpgrade(url, extractDeviceNameFromDeepLinkURL(url, parseLink(url)), async () =>
    buildDeepLinkUpgradeDeviceWebviewLink(url),
  );

/** The app's own upgrade for a device it sells to this customer, else the web page. */
async function openUpgrade(url: string, deviceName: string, webLink: () => Promise<LinkDescriptor>) {
  const skuId = getUpgradableDeviceSkuid(deviceName, getUpgradableDevices());
  // At the first start the license agreement comes before anybody signs in.
  if (skuId) await firstValueFrom(appConfig.mainScreenPresentedAfterLaunch$.pipe(filter(Boolean)));
  // The loader would cover the sign-in's own screen, so it only comes after it.
  const isNative = skuId && (await checkIfUserLoggedInAndPromptIfNot()) && isUserEligibleForDeviceUpgrade();
  const link = isNative
    ? buildUpgradeDeviceNativeLink(url, skuId)
    : await DeeplinkLoaderService.handleLoaderWhilePerformingAction(webLink);
  urlNavigationHandler.handleNavigate(link);
}

async function shopPageOf(url: string): Promise<LinkDescriptor> {
  return {
    type: LinkType.STATIC_URL,
    url: await buildSeoUpgradeDeviceWebviewLink(url),
    originalUrl: url,
    isDeepLink: true,
  };
}
