/*
 * Follows the link of a service card and reports the click. The scheme decides the way: one scheme
 * runs a command that opens another app, and the others go through the native flow handler.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import type { TemplateClick } from "@quarvel/features/account-overview/analytics";
import { DomivoCommand, Scheme } from "@quarvel/features/account-overview/links";
import { sendWbbLinkClick } from "@quarvel/features/wbb/card-links";
import { NATIVE_FLOW_ID, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";

export interface CardLink {
  /** A value of `Scheme`. */
  scheme?: string;
  url?: string;
  title?: string;
  adb_reporting?: TemplateClick;
}

/** Fails where the app is not installed. */
export const openDomivoApp = (href: string) => new DomivoCommand().execute({ href });

export function navigateToLink(
  { scheme, url, title, adb_reporting }: CardLink,
  templateIndex?: number | string,
) {
  if (scheme === Scheme.domivo) {
    // Not awaited, so the click below is reported whether or not the app opens; a failure ends as
    // a warning.
    openDomivoApp(url ?? "").catch((error) => logger.warn("openDomivoApp failed", getErrorMessage(error)));
  } else {
    // For other schemes `flow` is false, and spreading false adds nothing, so no flow id is
    // passed.
    const flow = scheme === Scheme.native && { nativeFlowId: NATIVE_FLOW_ID.supportTab };
    nativeFlowNavigationHandler.navigate({ url, title, requiresAuth: false, ...flow });
  }
  sendWbbLinkClick(adb_reporting, templateIndex);
}
