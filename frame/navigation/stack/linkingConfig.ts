import type { LinkingOptions } from "@react-navigation/native";

/** Paths by which the app opens its own pages through `appLinkingHub`. Links from outside take another road. */
export const linkingConfig: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: [],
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
