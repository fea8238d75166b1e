/**
 * Holds the English texts and, through `typeof en`, sets the shape that the Spanish ones must
 * have. A key added here has to be added there too, or the types no longer fit; only
 * `tabsAccessibilityLabels` is exempt from that.
 */
export const en = {
  tabs: {
    Home: "Home",
    Shop: "Shop",
    ServicesLander: "Services",
    Safety: "Safety",
    AccountLander: "Account",
  },
  tabsAccessibilityLabels: {
    Home: "Home",
    Shop: "Shop",
    ServicesLander: "Services",
    Safety: "Safety",
    Settings: "Settings",
    AccountLander: "Account",
    Profile: "Profile",
  },
  headerTitles: {
    ZidaRuduWirelessLander: "Wireless Account Lock",
    PlanDetails: "Plan Details",
    PlanOverview: "Plan Overview",
    WirelessAddOnsFS: "Add-ons & accessories",
    WirelessStrivoDetails: "Quarvel Strivo",
  },
  headerRightButton: { cancel: "Cancel", save: "Save" },
  storeDetails: { map: "Map", call: "Call" },
  chooseCurrentDevice: {
    upgradeEligibleLbl: "Upgrade ready",
    notUpgradeEligibleLbl: "Not upgrade ready",
  },
  trialDashboard: {
    welcomeMessage: "Welcome",
    trialHeader: "Quarvel trial",
    cancelButton: "Cancel",
  },
};
