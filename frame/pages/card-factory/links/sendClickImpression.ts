/*
 * Passes a card's click record on to analytics, or logs a warning and reports nothing when the
 * record is missing.
 */
import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";

/** Reports a press on a card at its place in the page. */
export function sendClickImpression(click: ImpressionClick | undefined, componentOrder: number) {
  if (!click) return logger.warn("sendClickImpression:: wrong format of analytics field");
  // Fields are picked by name, so the reported place comes from the argument and nothing else on
  // the record slips through.
  const { linkDestinationUrl, linkName, linkPosition, slotOrder, contentSystem, contentFriendlyName } = click;
  AnalyticsManager.sendRNImpressionClick({
    linkDestinationUrl,
    linkName,
    linkPosition,
    slotOrder,
    contentSystem,
    contentFriendlyName,
    componentName: click.componentName,
    componentOrder,
    optionalData: click.optionalData ?? {},
  });
}
