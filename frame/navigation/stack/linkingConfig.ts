import type { LinkingOptions } from "@react-navigation/native";

/** Paths by which the app opens its own pages through `appLinkingHub`. Links from outside take another road. */
export const linkingConfig: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: [],
  // Screens are opened with account numbers and names: none of it belongs in a browser's address bar and history.
  getPathFromState: () => "/",
  config: {
    screens: {
      MainPage: {
        screens: {
          ShopMakeover: {
            initialRouteName: "ShopMakeoverLanding",
            screens: { ShopMakeoverInternet: "ShopMakeoverInternet" },
          },
          More: {
            initialRouteName: "MoreTabScreen",
            screens: { NotificationSettings: "NotificationSettings" },
          },
        },
      },
    },
  } as never,
};
