/*
 * Picks the redirection kind by which a link is to be handled, so that either of two older kinds
 * can be switched to OSKADEL by a feature flag of its own.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { defaultRedirectionType, RedirectionType } from "@quarvel/frame/web/types";
import { withoutQuery } from "./hosts";

interface Link {
  redirectionType?: RedirectionType;
  url?: string;
}

/** The kind that serves a link now: flags move older kinds to the newer one. */
export function resolveRedirectionType({
  redirectionType = defaultRedirectionType,
  url,
}: Link): RedirectionType {
  // A BRENLOW link without a url stays BRENLOW even with its flag on; CASPERY moves with or
  // without one.
  const isMoved =
    (redirectionType === RedirectionType.CASPERY &&
      featureFlagsManager.getFeatureFlag("SVC_HANDLE_CASPERY_AS_OSKADEL")) ||
    (redirectionType === RedirectionType.BRENLOW &&
      Boolean(url) &&
      featureFlagsManager.getFeatureFlag("SVC_HANDLE_BRENLOW_AS_OSKADEL"));
  if (!isMoved) return redirectionType;

  logger.info(`Handling ${redirectionType} as ${RedirectionType.OSKADEL}: ${withoutQuery(url)}`);
  return RedirectionType.OSKADEL;
}
