/*
 * Gathers the analytics entries for the usage screens in one constant, built once when the module
 * loads and shared by its users. Because of satisfies, the shape is checked against UsageAnalytics
 * while the exact types stay.
 */
import type { UsageAnalytics } from "@quarvel/features/usage/calculations";
import { linkClick, pageReport } from "../services/reports";

/**
 * Both a link destination in its own right and the start of the time range's address.
 */
const ACCOUNT_PAGE = "/myquarvelapp/virtual/usage/account";

/** Comes with the wireless usage and with a home's month. */
export const usageReports = {
  wirelessUsage: {
    ...pageReport("Wireless usage", "usage/wireless"),
    webLinkClick: linkClick("Usage details", "/wireless/usage/[[XXX]]"),
  },
  internetUsage: pageReport("Internet usage", "usage/internet"),
  accountUsage: {
    ...pageReport("Account usage", "usage/account"),
    dataActivityCardClick: linkClick("Data activity", ACCOUNT_PAGE),
    tabClicks: {
      wireless: linkClick("Wireless tab", ACCOUNT_PAGE),
      internet: linkClick("Internet tab", ACCOUNT_PAGE),
    },
    dateRangeModal: {
      ...pageReport("Account usage time range", "usage/account/timerange"),
      sourceClick: linkClick("Time range", `${ACCOUNT_PAGE}/timerange`),
      closeClick: linkClick("Close", ACCOUNT_PAGE),
      ctaClick: linkClick("Save", ACCOUNT_PAGE),
    },
  },
} satisfies UsageAnalytics;
