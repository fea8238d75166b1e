/*
 * Turns clicks, impressions, form responses, system events and page loads into event records and
 * hands them to AnalyticsMORVASK. Page loads carry the shared state: each one sent is cached under
 * the latest route name and remembered in checks/repeats, where the repeat check and later
 * impressions find it. The route name therefore has to be set before the page reports itself. A
 * back click is put together from two cached routes, once a route being left has been noted and
 * the next route name arrives.
 */
import { logger, ReportedState } from "@quarvel/core/logger";
import { maskSecrets } from "@quarvel/core/secrets";
import { analyticsModule } from "./analyticsModule";
import {
  getPrevPageLoadEvent,
  isRepeatedPageLoadEvent,
  resetPreviousAnalyticData,
  updatePagePrevPageLoadData,
} from "./checks/repeats";
import { ofRecords } from "./neverFailing";
import { buildPageLoadObject } from "./pageLoad";
import { AnalyticsMORVASK } from "./pipeline/AnalyticsMORVASK";
import { morvask } from "./pipeline/morvask";
import type {
  EventRecord,
  FormResponse,
  Impression,
  ImpressionClick,
  LinkClick,
  OptionalData,
  PageLoad,
  SystemEvent,
} from "./types";
import { AdbReportingUserPropertyNames } from "./vocabulary/fields";
import { BackButton, LinkPosition } from "./vocabulary/values";

const log = (message: string) => logger.debug(`AnalyticsManager: ${message}`);

/**
 * Missing optional data becomes an empty object, so a record has both parts whatever the caller
 * left out.
 */
const eventOf = (
  optionalData: OptionalData | undefined,
  evtDetails: Record<string, unknown>,
): EventRecord => ({
  evtDetails,
  optionalData: optionalData ?? {},
});

/**
 * Picks fields by name, so that the click's optional data does not slip into the event details. An
 * absent or empty name skips the masking and stays as it is.
 */
const linkFields = ({ linkName, linkPosition, linkDestinationUrl }: LinkClick) => ({
  linkDestinationUrl,
  // Some links are named by what a customer has typed.
  linkName: linkName && maskSecrets(linkName),
  linkPosition,
});

const impressionFields = (impression: Impression) => {
  const { slotOrder, componentOrder, contentSystem, contentFriendlyName, componentName } = impression;
  return { slotOrder, componentOrder, contentSystem, contentFriendlyName, componentName };
};

const outcomeFields = ({ statusCode, successFlag, eventCode }: SystemEvent) => ({
  statusCode,
  successFlag,
  eventCode,
});

/**
 * Where screens and services report what happens. Nothing here makes its caller wait or fail, and an event without a
 * record is none.
 */
class Manager {
  /**
   * Key under which the next page load is cached, and the target of a back click.
   */
  private latestRouteName?: string;
  /**
   * The route being left, held until the next route name arrives and settles it.
   */
  private backFromRouteName?: string;
  /** Who saw the last page. */
  private lastCustomer = "";
  /** The last page load of each open route, for the click that leads back to it. */
  private pageLoadCache: Readonly<Record<string, EventRecord>> = {};

  /** A page that reports itself again, as when its screen gains focus, is sent once. */
  sendRNPageLoad = ofRecords((page: PageLoad, sendOnlyIfNew: boolean = true): void => {
    const record = buildPageLoadObject(page);
    this.forgetPageOfOthers();
    const which = `"${page.friendlyPageName}" [${this.latestRouteName}]`;
    // Just the location of the last page is compared: "/a", "/b", "/a" gives three events, "/a",
    // "/a" gives one. A skipped page changes neither the cache nor the remembered page.
    if (sendOnlyIfNew && isRepeatedPageLoadEvent(page)) {
      log(`sendRNPageLoad was skipped. You have already sent the same event ${which}`);
      return;
    }
    log(`Sending Page Load event for ${which}`);
    // Has to come before the new page is remembered below: it moves the last page to the place
    // from which a modal learns what it lies over, and it clears the remembered impressions.
    resetPreviousAnalyticData();
    this.updatePageLoadCache({ currentRoutePageLoadData: record });
    AnalyticsMORVASK.sendPageLoad(record);
    updatePagePrevPageLoadData(page);
  });

  sendRNLinkClick = ofRecords((click: LinkClick): void => {
    AnalyticsMORVASK.sendLinkClick(eventOf(click.optionalData, linkFields(click)));
  });

  sendRNImpression = ofRecords((impression: Impression): void => {
    // The location is that of the last remembered page and replaces one given by the caller. It is
    // undefined while no page is remembered.
    const optionalData = {
      ...impression.optionalData,
      "page.location.url": getPrevPageLoadEvent()?.locationUrl,
    };
    AnalyticsMORVASK.sendImpressionView(eventOf(optionalData, impressionFields(impression)));
  });

  sendRNImpressionClick = ofRecords((click: ImpressionClick): void => {
    // The later keys win, so a missing destination goes out as an empty string instead of
    // undefined.
    AnalyticsMORVASK.sendImpressionLinkClick(
      eventOf(click.optionalData, {
        ...linkFields(click),
        ...impressionFields(click),
        linkDestinationUrl: click.linkDestinationUrl ?? "",
      }),
    );
  });

  sendRNFormResponse = ofRecords((response: FormResponse): void => {
    AnalyticsMORVASK.sendFormResponseEvent(
      eventOf(response.optionalData, {
        ...linkFields(response),
        ...outcomeFields(response),
        linkDestinationUrl: response.linkDestinationUrl ?? "",
      }),
    );
  });

  sendRNSystemEvent = ofRecords((event: SystemEvent): void => {
    AnalyticsMORVASK.sendSystemEvent(eventOf(event.optionalData, outcomeFields(event)));
  });

  setLatestRouteName = (routeName: string): void => {
    log(`update route name: ${routeName}`);
    logger.reportState(ReportedState.LATEST_ROUTE_NAME, routeName);
    // Must precede the back click, which takes its target from here. Going back from Details to
    // MainFeed, this becomes MainFeed while the cache still holds the load MainFeed reported
    // earlier.
    this.latestRouteName = routeName;
    if (!this.backFromRouteName) return;
    this.sendBackClick();
    // Cleared even when the click was skipped, or a later step forward would count as a way back.
    this.backFromRouteName = undefined;
  };

  setBackFromRouteName = (routeName?: string): void => {
    this.backFromRouteName = routeName;
  };

  getLatestRouteName = (): string | undefined => this.latestRouteName;

  getLatestRouteLocation = (): string => this.locationOf(this.latestRouteName);

  /** Reports the way back from one page to the one below, once both have reported themselves. */
  sendBackClick = (): void => {
    const [backFrom, backTo] = [this.backFromRouteName, this.latestRouteName];
    if (!backFrom || !backTo) {
      log(`sendBackClick: SKIPPED backFrom: ${backFrom} backTo: ${backTo}`);
      return;
    }
    // The page left must have been cached as well, though just the target's location is sent.
    const [hasFrom, hasTo] = [backFrom in this.pageLoadCache, backTo in this.pageLoadCache];
    if (!hasFrom || !hasTo) {
      log(`sendBackClick: SKIPPED backFrom-PageLoad? ${backFrom}: ${hasFrom} backTo ${backTo}: ${hasTo}`);
      return;
    }
    // The page left is dropped from the cache, while the target stays because its location is read
    // just below and it may be left itself later.
    this.updatePageLoadCache({ entryKeyToRemove: backFrom });
    AnalyticsMORVASK.sendBackClick(
      eventOf(undefined, {
        linkName: BackButton.BACK_BUTTON_ICON,
        linkPosition: LinkPosition.HEADER,
        linkDestinationUrl: this.locationOf(backTo),
      }),
    );
  };

  updatePageLoadCache = ({
    currentRoutePageLoadData,
    entryKeyToRemove,
  }: {
    currentRoutePageLoadData?: EventRecord;
    entryKeyToRemove?: string;
  }): void => {
    // Changes go into a copy that replaces the old cache in the end. Adding comes before removing,
    // so if both name the same route, the entry is gone.
    const cache = { ...this.pageLoadCache };
    if (currentRoutePageLoadData) {
      const name = currentRoutePageLoadData.evtDetails["page.pageInfo.friendlyPageName"];
      log(`Updating page load cache for key: ${this.latestRouteName} friendly name: ${name}`);
      // A page that loads before any route name is set goes under the empty key, where locationOf
      // also looks when it gets no name.
      cache[this.latestRouteName ?? ""] = currentRoutePageLoadData;
    }
    if (entryKeyToRemove) {
      log(`Removing page load cache entry for key: ${entryKeyToRemove}`);
      delete cache[entryKeyToRemove];
    }
    this.pageLoadCache = cache;
  };

  /** The click, marked as one of a customer who is known by a sign-in name. */
  getDataWithSlidAlias = (click?: LinkClick | null): LinkClick => ({
    ...click,
    optionalData: {
      ...click?.optionalData,
      [AdbReportingUserPropertyNames.SLID_ALIAS_FLAG_PROPERTY_NAME]:
        analyticsModule.analyticsConfig?.getAccessId() ? "1" : "0",
    },
  });

  getAzureMorvaskCookie = (): string => morvask.morvaskService?.cookieHandler.getAzureMorvaskStack() ?? "";

  /** A guest's last page is often the first of the customer who signs in: for them it is no repeat. */
  private forgetPageOfOthers(): void {
    // A guest counts as the empty string, which is also the starting value, so a guest's first
    // page resets nothing. When "" turns into an access id, the remembered page is dropped and the
    // same location is sent again.
    const customer = analyticsModule.analyticsConfig?.getAccessId() ?? "";
    if (customer !== this.lastCustomer) resetPreviousAnalyticData();
    this.lastCustomer = customer;
  }

  private locationOf(routeName = ""): string {
    // A route without a cached load gives an empty string, never undefined.
    return String(this.pageLoadCache[routeName]?.evtDetails["page.location.url"] ?? "");
  }
}

export const AnalyticsManager = new Manager();
