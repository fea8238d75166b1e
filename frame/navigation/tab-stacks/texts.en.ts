/**
 * The English words; their shape also types the Spanish ones and tells `tabTitle` which route
 * names it knows.
 */
export const en = {
  /** By the tab's route name. */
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
  chatTab: { open: "Chat, open", unread: "Chat, new message" },
};
