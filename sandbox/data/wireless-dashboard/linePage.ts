import type { PageTreeSection } from "@quarvel/core/types";
import { WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD } from "@quarvel/features/speed-test/names";
import { askedLine } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { linkClick } from "../services/reports";
import { lineOf } from "../wireless/lines";

export const DASHBOARD_URL = "/myquarvelapp/virtual/services/wireless/devicedetails";

/** The line that the page is about; without one, or with another customer's, the whole page is refused. */
export const shownLine = (call: Call) => lineOf(call, askedLine(call).ctn);

/** A way to the web site, reported under its English name in either language. */
export const toSite = (title: string, linkName: string, url: string) => ({
  title,
  cta: { url, requiresAuth: true },
  linkClick: linkClick(linkName, url),
});

const EVENTS = [...STATUS_EVENTS, "ORDER_OCCURRED", "DEVICE_AND_PROFILE_UPDATE_EVENT"];

/** Only one card tells of tests. The card around the tabs would take them all away while it loads. */
const eventsOf = (name: string) =>
  name === WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD ? [...EVENTS, "SPEED_TEST_COMPLETED"] : EVENTS;

export const group = (cardNames: string[], title?: string) => ({
  id: cardNames[0] ?? "",
  title,
  cards: cardNames.map((name) => ({ id: 1, ...reloadedAfter(name, eventsOf(name)) })),
});

export const band = (
  id: string,
  color: string,
  ...subSections: ReturnType<typeof group>[]
): PageTreeSection => ({
  id,
  layoutType: "COLOR",
  backgroundColor: `uiRibbonBackground${color}`,
  subSections,
});
