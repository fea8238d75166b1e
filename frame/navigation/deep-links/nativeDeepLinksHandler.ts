/*
 * Turns a deep link whose action stands in a table into a descriptor for one of the app's own
 * screens. Accepting a link and building its descriptor share one lookup, so both judge an action
 * alike. The descriptor carries the parsed query to the screen as pageParams.
 */
import { logger } from "@quarvel/core/logger";
import { validateDeepLink } from "@quarvel/core/utils/urls";
import { type LinkDescriptor, LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { DeepLinksHandlerBase } from "./deepLinksHandlerBase";
import { describeDeepLink, type ParsedLink, parseLink, requiresAuthOf, textOf } from "./parseLink";

interface NativeDeepLink {
  Native_Url: string;
  /** Without it the link itself decides. */
  requiresAuth?: boolean;
}

/** Actions of deep links that the app serves with a screen of its own. */
const NATIVE_DEEP_LINKS: Record<string, NativeDeepLink> = {
  accountOverview: { Native_Url: NativeUrl.ACCOUNT_OVERVIEW, requiresAuth: true },
  addALine: { Native_Url: NativeUrl.AAL },
  autopay: { Native_Url: NativeUrl.AUTOPAY, requiresAuth: true },
  bringYourDevice: { Native_Url: NativeUrl.BYOD, requiresAuth: false },
  catalog: { Native_Url: NativeUrl.CATALOG, requiresAuth: false },
  chat: { Native_Url: NativeUrl.ZELVO_CHAT },
  deviceUpgrade: { Native_Url: NativeUrl.UPGRADE_DEVICE },
  fiber: { Native_Url: NativeUrl.FIBER, requiresAuth: false },
  internetBackup: { Native_Url: NativeUrl.ADD_ANOTHER_BACKUP_DEVICE, requiresAuth: true },
  internetDashboard: { Native_Url: NativeUrl.INTERNET_DASHBOARD_PAGE, requiresAuth: true },
  notificationSettings: { Native_Url: NativeUrl.NOTIFICATION_SETTINGS, requiresAuth: true },
  oneClickPayment: { Native_Url: NativeUrl.PAYMENT, requiresAuth: true },
  personalAssistant: { Native_Url: NativeUrl.PERSONAL_ASSISTANT, requiresAuth: true },
  // An invitation to buy a phone before others can.
  ppoaal: { Native_Url: NativeUrl.AAL },
  speedTest: { Native_Url: NativeUrl.SPEED_TEST, requiresAuth: false },
  tryQuarvel: { Native_Url: NativeUrl.TRY_QUARVEL, requiresAuth: false },
  vozidi: { Native_Url: NativeUrl.VOZIDI },
  webviewauth: { Native_Url: "native://webviewauth", requiresAuth: true },
};

export class NativeDeepLinksHandler extends DeepLinksHandlerBase {
  static validateNativeDeepLink(this: void, url: string): boolean {
    // A known action does not count on an address that validateDeepLink turns down.
    return validateDeepLink(url) && entryOf(parseLink(url)) !== undefined;
  }

  shouldHandleLink(url: string): boolean {
    return NativeDeepLinksHandler.validateNativeDeepLink(url);
  }

  buildNavigationLink(url: string, parsed: ParsedLink): LinkDescriptor | undefined {
    logger.info(`DEEP LINKS:: building native navigation link for ${describeDeepLink(url)}`);
    const entry = entryOf(parsed);
    if (!entry) return undefined;
    // The table's requiresAuth wins even when false, as ?? passes on only a missing one: speedTest
    // gets false whatever the link says, while chat gets true unless the link carries something
    // like requiresAuth=False.
    return {
      type: LinkType.NATIVE,
      url: entry.Native_Url,
      pageParams: parsed.query,
      isDeepLink: true,
      requiresAuth: entry.requiresAuth ?? requiresAuthOf(parsed.query),
      originalUrl: withLowerCaseAction(url),
    };
  }
}

/**
 * Matches the action in its exact letter case; of a repeated action the first value counts.
 */
function entryOf({ query }: ParsedLink): NativeDeepLink | undefined {
  const action = textOf(query.action) ?? "";
  // Only own keys count: action=constructor would otherwise find what every object inherits and
  // pass for an entry.
  return Object.hasOwn(NATIVE_DEEP_LINKS, action) ? NATIVE_DEEP_LINKS[action] : undefined;
}

/**
 * Changes only the first action's value, up to the next & or #: ?action=speedTest&cid=Mail becomes
 * ?action=speedtest&cid=Mail. The result must not feed the lookup, whose keys have capitals.
 */
const withLowerCaseAction = (url: string) =>
  url.replace(/([?&]action=)([^&#]*)/, (_pair, name, action) => name + action.toLowerCase());
