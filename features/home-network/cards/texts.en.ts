/**
 * Holds the English texts of the cards. Words in braces, such as {percent}, are slots for values
 * and must keep their names. The Spanish texts take their type from this object.
 */
export const en = {
  homeNetworkCards: {
    chooseHome: "Choose a home",
    account: "Account",
    close: "Close",
    back: "Back",
    edit: "Edit",
    recentlyJoined: "Recently joined",
    lastConnected: "Last connected: {time}",
    downtime: "Downtime",
    suspended: "Suspended",
    details: {
      title: "Network details",
      channel: "Wi-Fi channel",
      network: "Network",
      lastConnected: "Last connected",
      model: "Model",
      serialNumber: "Serial number",
    },
    unlimited: "Unlimited",
    trendUp: "Up {percent}%",
    trendDown: "Down {percent}%",
  },
};
