/*
 * Turns the support tools that the server lists into rows of a card. A tool's type is looked up in
 * a fixed table, which gives the screen to open and the address to report; label and icon come
 * from the server. A press reports the click first and then navigates.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { domivoAnalytics, getDomivoPageUrl } from "@quarvel/features/home-network/analytics";
import {
  DomivoStack,
  FlowIdentifier,
  RESTART_ROUTER_SCREEN,
  SPEED_TEST_SCREEN,
  SupportToolsActionType as Tool,
} from "@quarvel/features/home-network/names";
import { Plate, Row, TitledCard } from "@quarvel/features/home-network/sections";
import { icons } from "@quarvel/features/home-network/support-cards";
import { CASE_CREATION_SCREEN } from "@quarvel/features/support/case-names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { entriesOf, type SupportTools } from "../lander";

interface Destination {
  screen: string;
  /** The address under which the opened page reports itself. */
  pageUrl: string;
  /**
   * Spread after the ban when the screen is opened, so a param called ban would replace the
   * home's.
   */
  params?: object;
}

/**
 * Being a Map, it finds nothing for a type that isn't listed, whereas a plain object would also
 * answer to inherited names such as "constructor". A new tool needs an entry here before its row
 * can appear.
 */
const DESTINATIONS = new Map<string, Destination>([
  [
    Tool.REBOOT_ROUTER,
    { screen: RESTART_ROUTER_SCREEN, pageUrl: getDomivoPageUrl(DomivoStack.REBOOT_ROUTER) },
  ],
  [Tool.SPEED_TEST, { screen: SPEED_TEST_SCREEN, pageUrl: getDomivoPageUrl(DomivoStack.START_SPEED_TEST) }],
  [Tool.CASE_CREATION, { screen: CASE_CREATION_SCREEN, pageUrl: "/myquarvelapp/virtual/createcase" }],
  [
    Tool.CASE_MANAGEMENT,
    { screen: SupportStackScreenName.CASE_LIST_SCREEN, pageUrl: "/myquarvelapp/virtual/caselist" },
  ],
  [
    Tool.BROAD_ENTRY_DAAS,
    {
      screen: SupportStackScreenName.TROUBLE_SHOOT,
      pageUrl: getDomivoPageUrl(domivoAnalytics.BROAD_ENTRY_DAAS),
      params: { flowIdentifier: FlowIdentifier.TROUBLESHOOT_WIFI },
    },
  ],
]);

/** The support tools. One that the app does not know is left out. */
export function GenericHelpLinksLayout({ content, ban }: { content?: SupportTools | null; ban: string }) {
  // flatMap lets a tool yield either one row or, through the empty array, none at all. The type is
  // also the row's React key, so it has to be unique within the list. An icon without an entry in
  // the table becomes a wrench.
  const rows = entriesOf(content?.items).flatMap(({ type, icon, label }) => {
    const destination = DESTINATIONS.get(type);
    if (!destination) return [];
    const { screen, pageUrl, params } = destination;
    function open() {
      AnalyticsManager.sendRNLinkClick({
        linkName: label,
        linkPosition: LinkPosition.BODY,
        linkDestinationUrl: pageUrl,
      });
      // The screen gets the ban so that it opens for the home whose card was pressed.
      rootNavigation.navigate(screenFromServer(screen), { ban, ...params });
    }
    return (
      <Row
        key={type}
        picture={<Plate iconName={icons.get(icon) ?? "Wrench"} />}
        title={label}
        onPress={open}
      />
    );
  });
  // When no tool is known, the card goes too, rather than leaving a title with nothing below it.
  return rows.length > 0 ? <TitledCard title={content?.eyebrow}>{rows}</TitledCard> : null;
}
