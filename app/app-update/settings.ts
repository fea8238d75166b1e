import { prodUrl, settings } from "@quarvel/core/config";

export const appStoreUrl = "https://apps.quarvel.example/ios/myquarvel";
export const googlePlayUrl = "https://apps.quarvel.example/android/myquarvel";
export const helpUrl = `${prodUrl}/support/article/wireless/KM1042317/`;
export const siteName = settings.webDomain;
const assets = `${prodUrl}/content/app-update`;
export const logoLightUrl = `${assets}/logo-light.svg`;
export const logoDarkUrl = `${assets}/logo-dark.svg`;
