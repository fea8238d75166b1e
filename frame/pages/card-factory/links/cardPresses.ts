/*
 * Handles presses on cards: a press without a destination is only logged, the others are reported
 * as clicks and then sent on. There are three ways on: an ordinary link, another app with a
 * fallback address, and a list of steps run by the navigation handler. The callers choose the
 * function, except that `SlimCardHandleClick` itself runs the steps of the home phone card.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_IOS } from "@quarvel/core/utils/pure";
import { deepLinkCallback } from "@quarvel/core/utils/urls";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { CardAnalytics, DestLink, DestLinkRecord } from "@quarvel/frame/pages/card-factory/names";
import { concatDomainToRelativeUrl } from "@quarvel/frame/web/address";
import { RedirectionType } from "@quarvel/frame/web/types";
import { getLinkForDestLink } from "./getLinkForDestLink";
import { sendClickImpression } from "./sendClickImpression";

export const SLIM_WIRELINE_HOME_PHONE_CARD = "SLIM_WIRELINE_HOME_PHONE_CARD";

/**
 * Checks that the key is there, not that it has a value, so `runActions` still has to check the
 * list.
 */
const holdsActions = (destLink: DestLink): destLink is DestLinkRecord =>
  typeof destLink === "object" && "actions" in destLink;

/**
 * As a type guard it lets the callers use `destLink` without further checks; an empty string
 * counts as no destination.
 */
function hasDestLink(destLink: DestLink | undefined): destLink is DestLink {
  if (!destLink) logger.debug("No DestLink, not redirecting anywhere.");
  return Boolean(destLink);
}

/** A press on a slim card: reports it and opens where the card leads. */
export function SlimCardHandleClick(
  alwaysUseFirstTimeUrl = false,
  destLink?: DestLink,
  cardName?: string,
  analytics?: CardAnalytics,
  positionIndex = 0,
) {
  logger.debug(`SlimCardHandleClick ${cardName} - ${JSON.stringify(destLink)}.`);
  if (!hasDestLink(destLink)) return;
  // Reported before anything opens, so the click counts even if the flag below then stops the
  // card.
  sendClickImpression(analytics?.linkClick, positionIndex);

  if (cardName === SLIM_WIRELINE_HOME_PHONE_CARD && holdsActions(destLink)) {
    // With the flag off the press ends here and does not fall back to the ordinary link.
    if (!featureFlagsManager.getFeatureFlag("POTS_WIRELINE_CARD_VIEW_SERVICE_MFE")) {
      return logger.error(
        "HandoffUrlConfig DestLink provided but MFE Handoff feature flag is disabled OR card name doesn't match. Not navigating.",
      );
    }
    return runActions(destLink);
  }

  const link = getLinkForDestLink(destLink, alwaysUseFirstTimeUrl);
  const { otherAnalytics } = analytics ?? {};
  // The link's own `pageParams` are spread last, so an `analytics` already among them wins over
  // the card's.
  if (otherAnalytics) link.pageParams = { analytics: otherAnalytics, ...link.pageParams };
  urlNavigationHandler.handleNavigate(link);
}

/** A press on a card of another app: opens that app, or the card's own destination where it is not installed. */
export function slimCardHandleDeepLinkClick(
  destLink?: DestLink,
  iosAppUrl?: string,
  androidAppUrl?: string,
  cardName?: string,
  analytics?: CardAnalytics,
  positionIndex = 0,
): void {
  logger.debug(`slimCardHandleDeepLinkClick ${cardName} - ${JSON.stringify(destLink)}.`);
  if (!hasDestLink(destLink)) return;
  if (analytics?.linkClick) sendClickImpression(analytics.linkClick, positionIndex);

  const fallback = typeof destLink === "string" ? destLink : (destLink.href ?? "");
  // A destination such as `/internet` gets the domain in front; others are passed as they are. The
  // `catch` is needed because nobody waits for the promise, and a failure would otherwise go
  // unhandled.
  deepLinkCallback(
    // The phone opens whole addresses only.
    fallback.startsWith("/") ? concatDomainToRelativeUrl(fallback, RedirectionType.BRENLOW) : fallback,
    IS_IOS ? iosAppUrl : androidAppUrl,
  ).catch((error) => logger.error("slimCardHandleDeepLinkClick failed", getErrorMessage(error)));
}

/** A press on a card whose destination is a list of steps. */
export function broadbandMfeRedirect(
  destLink?: DestLink,
  analytics?: CardAnalytics,
  positionIndex = 0,
): void {
  // A destination without `actions` is neither reported nor opened.
  if (!hasDestLink(destLink) || !holdsActions(destLink)) return;
  sendClickImpression(analytics?.linkClick, positionIndex);
  runActions(destLink);
}

function runActions({ actions }: DestLinkRecord): void {
  // An empty list is still handed over; only a missing one is skipped.
  if (actions) urlNavigationHandler.handleNavigationActions(actions);
}
