import type { SkeletonCardEntry } from "@quarvel/core/types";
import type { Page } from "../../frame/pages";
import { homeAnalytics } from "../homeAnalytics";

const BILL_EVENTS = ["BILL_PAY_STATUS_CHANGED", "AUTOPAY_OCCURRED"];

/** A card that is fetched again a second after each of the events. */
const card = (name: string, events: string[] = []): SkeletonCardEntry => ({
  name,
  events: {
    consumedEvents: events.map((event) => ({
      event,
      actions: [{ action: "refreshCard", options: { waitTime: 1000, clearCache: true } }],
    })),
  },
});

/** The first screenful: the page shows nothing below such a card before it has come. */
const leading = (name: string, events?: string[]): SkeletonCardEntry => ({
  ...card(name, events),
  preference: "PRIORITY",
});

/** These share one request, and are not missed when it fails. */
const forYou = (name: string, events?: string[]) => ({
  ...leading(name, events),
  groupName: "forYou",
  hideOnError: true,
});

const page: Page = ({ language }) => ({
  sections: [
    {
      id: "DYNAMIC-HOME-FOR-YOU",
      title: "",
      cards: [
        forYou("LOCAL_WELCOME_CARD"),
        forYou("tooltipIntroCard"),
        forYou("NOTIFICATION_HIGH_PRIORITY_CARDS", [...BILL_EVENTS, "ACCOUNT_STATUS_CHANGED_EVENT"]),
        forYou("NOTIFICATION_CARDS", ["TECH_APPOINTMENT_UPDATED", "CASE_UPDATED"]),
        leading("VOVOVAVAZ_HOME_BILL_AND_PAYMENT_INTRO_CARD"),
        leading("VOVOVAVAZ_HOME_BILL_AND_PAYMENT_CARD", BILL_EVENTS),
        forYou("NOTIFICATION_LOW_PRIORITY_CARDS"),
      ],
    },
    {
      id: "DYNAMIC-HOME-WIDGETS",
      title: language === "es" ? "De un vistazo" : "At a glance",
      cards: [
        card("WLS_DATA_USAGE_WIDGET"),
        card("INTERNET_DATA_USAGE_WIDGET"),
        card("CELLULAR_DATA_USAGE_WIDGET"),
        card("CONVERGED_DATA_USAGE_WIDGET"),
        card("NETWORK_HEALTH_WIDGET"),
        card("QUICK_SPEED_TEST_WIDGET"),
        card("PROFILES_WIDGET", ["DEVICE_AND_PROFILE_UPDATE_EVENT"]),
        card("TESSALY_WIDGET"),
        card("NETWORK_MAP_CARD"),
      ],
    },
    { id: "BENEFITS", title: "", cards: [card("KINDREL_BENEFITS_CARD")] },
  ],
  analytics: homeAnalytics,
});

export default page;
