/*
 * Supplies the fixed click and page-load reports for the internet usage pages, which answers.ts
 * sends along with the hourly figures. Everything is built once at load from two small helpers and
 * is the same for each customer and language.
 */
import type { DataUsageAnalytics } from "@quarvel/features/home-network/usage-data";

const INTERNET_PAGE = "/myquarvelapp/virtual/rnsupportinternet";
const GATEWAY_USAGE = `${INTERNET_PAGE}/gatewayusage`;
const DEVICE_USAGE = `${INTERNET_PAGE}/connecteddeviceusage`;

const click = (linkName: string, linkDestinationUrl: string) => ({
  linkName,
  linkPosition: "Body",
  linkDestinationUrl,
});

/**
 * Both date sheets report the same three clicks. Only the destination differs: gateway usage for
 * one, connected devices for the other.
 */
const dateSheet = (page: string) => ({
  linkClick: click("Select dates", page),
  closeDrawer: click("Close drawer", page),
  closeX: click("Close", page),
});

export const dataUsageAnalytics: DataUsageAnalytics = {
  internetLander: {
    backClick: click("Back_Arrow", INTERNET_PAGE),
    pageLoad: {
      data: {
        friendlyPageName: "Internet Data usage page",
        locationUrl: GATEWAY_USAGE,
        pageFunction: "Support",
        lineOfBusiness: "Home Solutions",
        flowCode: "CASPERY",
      },
    },
  },
  internetUsageDetails: {
    showLast24Hours: click("Last 24 hours", GATEWAY_USAGE),
    showLast7Days: click("Last 7 days", GATEWAY_USAGE),
    showLast31Days: click("Last 31 days", GATEWAY_USAGE),
    showBillingCycle: click("Billing cycle", GATEWAY_USAGE),
  },
  modalUsageDate: dateSheet(GATEWAY_USAGE),
  modalConnectedDate: dateSheet(DEVICE_USAGE),
};
