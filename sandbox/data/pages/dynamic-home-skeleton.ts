/*
 * Lays out the home page in three sections: personal cards, a titled set of widgets and a benefits
 * card. Cards made with forYou add a shared group and hideOnError to what leading sets, so they
 * have PRIORITY too. The two bill cards use leading alone: they stay outside the group and do not
 * ask to be hidden on an error.
 */
import type { SkeletonCardEntry } from "@quarvel/core/types";
import type { Page } from "../../frame/pages";
import { homeAnalytics } from "../homeAnalytics";
import { BILL_EVENTS, reloadedAfter, STATUS_EVENTS } from "../services/reloading";

/** The first screenful: the page shows nothing below such a card before it has come. */
const leading = (name: string, events?: string[]): SkeletonCardEntry => ({
  ...reloadedAfter(name, events),
  preference: "PRIORITY",
});

/** These share one request, and are not missed when it fails. */
const forYou = (name: string, events?: string[]) => ({
  ...leading(name, events),
  groupName: "forYou",
  hideOnError: true,
});

/**
 * The three notification cards name different events: autopay is listed for the high priority one,
 * appointments and cases for the middle one, and orders for the low priority one. Only the
 * widgets' title depends on the language.
 */
const page: Page = ({ language }) => ({
  sections: [
    {
      id: "DYNAMIC-HOME-FOR-YOU",
      title: "",
      cards: [
        forYou("LOCAL_WELCOME_CARD"),
        forYou("tooltipIntroCard"),
        forYou("NOTIFICATION_HIGH_PRIORITY_CARDS", [...STATUS_EVENTS, "AUTOPAY_OCCURRED"]),
        forYou("NOTIFICATION_CARDS", ["TECH_APPOINTMENT_UPDATED", "CASE_UPDATED"]),
        forYou("SLIM_ORDER_CARD", ["ORDER_OCCURRED", "TECH_APPOINTMENT_UPDATED"]),
        leading("VOVOVAVAZ_HOME_BILL_AND_PAYMENT_INTRO_CARD"),
        leading("VOVOVAVAZ_HOME_BILL_AND_PAYMENT_CARD", BILL_EVENTS),
        forYou("NOTIFICATION_LOW_PRIORITY_CARDS", ["ORDER_OCCURRED"]),
      ],
    },
    {
      id: "DYNAMIC-HOME-WIDGETS",
      title: language === "es" ? "De un vistazo" : "At a glance",
      cards: [
        { name: "WLS_DATA_USAGE_WIDGET" },
        reloadedAfter("INTERNET_DATA_USAGE_WIDGET", ["DEVICE_AND_PROFILE_UPDATE_EVENT"]),
        { name: "CELLULAR_DATA_USAGE_WIDGET" },
        { name: "CONVERGED_DATA_USAGE_WIDGET" },
        { name: "NETWORK_HEALTH_WIDGET" },
        { name: "QUICK_SPEED_TEST_WIDGET" },
        reloadedAfter("PROFILES_WIDGET", ["DEVICE_AND_PROFILE_UPDATE_EVENT"]),
        { name: "TESSALY_WIDGET" },
        { name: "NETWORK_MAP_CARD" },
      ],
    },
    { id: "BENEFITS", title: "", cards: [{ name: "KINDREL_BENEFITS_CARD" }] },
  ],
  analytics: homeAnalytics,
});

export default page;
