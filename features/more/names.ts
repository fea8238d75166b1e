/**
 * Gives the feature's screens, card and flows the string names by which other code refers to them,
 * and declares to the navigator's types which parameters a screen takes.
 */
export const MoreScreenName = {
  MORE_TAB_SCREEN: "MoreTabScreen",
  MYQUARVEL_MORE_APPS_RN: "MyQuarvelRnMoreApps",
  MORE_TAB_SETTINGS: "MoreTabSettings",
  NOTIFICATION_SETTINGS: "NotificationSettings",
  MYQUARVEL_EULA_RN_WEB_VIEW: "MyQuarvelRnEulaWebView",
  POLICIES_AND_PERMISSIONS: "policiesAndPermissions",
} as const;

export const MENU_MORE_CARD = "MENU_MORE_CARD";

/** The ids by which the server's menus name the pages that no other feature leads to. */
export const MoreFlowId = { SETTINGS: "moreTabSettings", GUEST_OPTIONS: "guestOptions" } as const;

/**
 * Merged into the shared `Screens` interface. `undefined` marks a screen opened without
 * parameters; the licence view must be given its `nativeFlowId`.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    MoreTabScreen: undefined;
    MyQuarvelRnMoreApps: undefined;
    MoreTabSettings: undefined;
    policiesAndPermissions: undefined;
    PolciesAndPermissions: undefined;
    GuestOptions: undefined;
    MyQuarvelRnEulaWebView: { nativeFlowId: "licenseAgreement" };
  }
}
