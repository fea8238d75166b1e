/*
 * Turns the help data into the tiles to show, each with what happens on a press. `tilesOf` goes
 * through a fixed table, keeps the entries whose part of the data says `show`, and binds the whole
 * data to their actions, which pick out their own part. The actions that report a link click do so
 * before they navigate or dial.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { openPhone } from "@quarvel/core/utils/urls";
import { ChatLocation, requestChat } from "@quarvel/features/chat/entry";
import { FlowIdentifier } from "@quarvel/features/home-network/names";
import { ShopLanderV2StackScreenNames } from "@quarvel/features/shop/names";
import { LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { IconName } from "@quarvel/ui/icons/ds";

interface Offer {
  /**
   * A missing value hides the tile, unlike `showTitle` in the headers, where missing means shown.
   */
  show?: boolean;
  linkClick?: LinkClick;
}

export interface MoreHelpData {
  headers?: { showTitle?: boolean };
  askZelvo?: Offer;
  chat?: { show?: boolean };
  findAStore?: Offer;
  phone?: Offer & { number?: string };
  /** With a `ban` the app itself looks at that home’s Wi-Fi; without one the site helps. */
  troubleshoot?: Offer & { ban?: string };
}

export interface Tile {
  label: "askZelvo" | "chatNow" | "findAStore" | "callUs" | "troubleshoot";
  iconName: IconName;
  onPress: () => void;
}

/**
 * A click without data is still reported, as an empty object.
 */
const report = (linkClick: LinkClick = {}) => AnalyticsManager.sendRNLinkClick(linkClick);

function askAssistant({ askZelvo }: MoreHelpData) {
  // The destination comes last so that it wins over one in the server's link click. Spreading an
  // undefined link click adds nothing.
  report({ ...askZelvo?.linkClick, linkDestinationUrl: NativeUrl.VOZIDI });
  urlNavigationHandler.navigateToURI({ url: NativeUrl.VOZIDI, type: LinkType.NATIVE });
}

/**
 * Needs nothing from the data, and sends no link click from here.
 */
const chatWithUs = () => requestChat(ChatLocation.FOOTER);

function findStore({ findAStore }: MoreHelpData) {
  report(findAStore?.linkClick);
  rootNavigation.navigate(ShopLanderV2StackScreenNames.SHOP_MAKEOVER_FIND_A_STORE);
}

function callUs({ phone }: MoreHelpData) {
  report(phone?.linkClick);
  // Without a number, or with an empty one, the press is reported but nothing is dialled.
  if (phone?.number) openPhone(phone.number);
}

function startTroubleshooting({ troubleshoot }: MoreHelpData) {
  report(troubleshoot?.linkClick);
  const ban = troubleshoot?.ban;
  // An empty `ban` counts as none and leads to the support page, since the Wi-Fi flow is opened
  // for one particular home.
  if (!ban) return urlNavigationHandler.navigateToURI("/support");
  const flowIdentifier = FlowIdentifier.TROUBLESHOOT_WIFI;
  rootNavigation.navigate(SupportStackScreenName.TROUBLE_SHOOT, { flowIdentifier, ban });
}

/**
 * The order here is the order on the page. `field` is the part of the data that switches a tile on
 * and `label` is its text key; they differ for "chat" and "phone". `as const` keeps the strings as
 * literals, without which `data[field]` and the labels of `Tile` would not type-check.
 */
const TILES = [
  { field: "askZelvo", label: "askZelvo", iconName: "VozidiIcon", open: askAssistant },
  { field: "chat", label: "chatNow", iconName: "Message4", open: chatWithUs },
  { field: "findAStore", label: "findAStore", iconName: "RetailStore", open: findStore },
  { field: "phone", label: "callUs", iconName: "Phone", open: callUs },
  { field: "troubleshoot", label: "troubleshoot", iconName: "PersonalSecurity", open: startTroubleshooting },
] as const;

/** The ways to help that the data offers, always in the same order. */
export const tilesOf = (data: MoreHelpData): Tile[] =>
  TILES.filter(({ field }) => data[field]?.show).map(({ label, iconName, open }) => ({
    label,
    iconName,
    // The action works on the data the tile was built from, so new data takes effect only through
    // a new call of `tilesOf`.
    onPress: () => open(data),
  }));
