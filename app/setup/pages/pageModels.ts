import type { PageModel } from "@quarvel/core/analytics";

const model = (friendlyPageName: string, url: string) => (): PageModel => ({
  "page.pageInfo.friendlyPageName": friendlyPageName,
  "page.location.url": url,
  optionalData: { "page.pageInfo.flowCode": "Caspery" },
});

export const eulaModel = model("Mbl-myQuarvel Login EULA Pg", "/virtual/rneula");
export const locationsModel = model(
  "Mbl-myQuarvel Initial Location Permission Pg",
  "/virtual/rninitiallocationperm",
);
export const notificationsModel = model(
  "Mbl-myQuarvel Initial Notification Permission Pg",
  "/virtual/rninitialnotifyperm",
);
export const spanishWarningModel = model(
  "Mbl-myQuarvel Spanish Unavailable Pg",
  "/virtual/rnspanishinterstitial",
);
export const whatsNewModel = model("MyQuarvel Simplified", "/virtual/rnSimplified");
