/**
 * Holds the route and card names that registration and navigation share.
 */
export const NewWelcomePageScreen = {
  NEW_WELCOME_PAGE: "newWelcomePage",
  MYQUARVEL_EULA_RN_WEB_VIEW: "MyQuarvelRnEulaWebView",
} as const;

export const JOIN_TRYQUARVEL_CARD = "JOIN_TRYQUARVEL_CARD";
export const TRYQUARVEL_ENROLLED_CARD = "TRYQUARVEL_ENROLLED_CARD";
export const SHOP_ENTRY_CARD = "SHOP_ENTRY_CARD";

/**
 * The key must equal NEW_WELCOME_PAGE's value; undefined means the route takes no parameters.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    newWelcomePage: undefined;
  }
}
