import { prodUrl, settings } from "@quarvel/core/config";

export const { appStoreUrl, googlePlayUrl, webDomain: siteName } = settings;
export const helpUrl = `${prodUrl}/support/article/wireless/KM1042317/`;
/** Not the site's root: in the browser that is this app itself. */
export const accountUrl = `${prodUrl}/acctmgmt/myprofile/overview`;
const assets = `${settings.assetHostUrl}/content/app-update`;
export const logoLightUrl = `${assets}/logo-light.svg`;
export const logoDarkUrl = `${assets}/logo-dark.svg`;
