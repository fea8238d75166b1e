/**
 * English tab titles by route name; different routes may share one, as Services and ServicesLander
 * do.
 */
export const en = {
  mainPage: {
    tabs: {
      Home: "Home",
      Services: "Services",
      ServicesLander: "Services",
      Devices: "Devices",
      ActivityLanderPage: "Activity",
      Controls: "Controls",
      ShopMakeover: "Shop",
      Shop: "Shop",
      More: "More",
      Chat: "Chat",
    },
  },
};
