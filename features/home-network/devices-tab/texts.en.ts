/**
 * Holds the English words of the devices tab and sets the shape for the Spanish ones, whose type
 * is taken from this object. Words are looked up by path, such as devicesTab.notLoaded, so a
 * renamed key has to be renamed where it is read. Names in double braces, like count and time,
 * mark places for values. The keys under tabs and status stay the same in both languages; their
 * values are translated.
 */
export const en = {
  devicesTab: {
    tabs: { "Wi-Fi & Ethernet": "Wi-Fi & Ethernet", Cellular: "Cellular", Profiles: "Profiles" },
    guest: {
      header: "Sign in to see your devices",
      description: "You can do this from the Home screen",
      goToHome: "Go to Home",
    },
    notLoaded: "We couldn't load your devices",
    noneConnected: "No devices are connected right now",
    allDevices: "See all {{count}} devices",
    previouslyConnected: "Previously connected",
    nonePrevious: {
      title: "No earlier devices",
      text: "Devices that leave your network stay here for 30 days.",
    },
    noDevices: { title: "No devices yet", text: "Devices show up here once they join your network." },
    noLines: "We didn't find any lines",
    status: { Paused: "Paused", Blocked: "Blocked", ScheduledPause: "Downtime", Suspended: "Suspended" },
    profiles: {
      heading: "Your profiles",
      add: "Create a profile",
      empty: {
        title: "No profiles yet",
        text: "Group a person's devices to pause them together and set downtimes.",
      },
      offline: { title: "Your gateway is offline", text: "You can create profiles once it's back online." },
    },
    myDevices: {
      updated: "Updated {{time}}",
      release: "Release to refresh",
      refresh: "Refresh",
      notRefreshed: "We couldn't refresh your devices",
      vpn: "VPN",
      recentlyJoined: "Recently joined",
    },
  },
};
