/*
 * Decides which links count as valid and follows them, either by closing the screen or by leaving
 * the app. Validity is not checked again on following; that is up to the caller.
 */
import { AnalyticsMORVASK } from "@quarvel/core/analytics";
import { logger, ReportedState } from "@quarvel/core/logger";
import { NATIVE_DISMISS } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { canOpen, open } from "@quarvel/platform/links";

/**
 * Hyphens may stand only between letters or digits: "a-b" fits, "a-" doesn't.
 */
const LABEL = "[a-z\\d](?:[a-z\\d-]*[a-z\\d])?";
/**
 * A name needs a dot and a last part of two or more letters, so "localhost" and "quarvel.x" fail.
 */
const HOST = `(?:(?:${LABEL}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})`;
const WEB_LINK = new RegExp(
  `^(?:https?://)?${HOST}(?::\\d+)?(?:/[a-z\\d\\-%_.~+]*)*(?:\\?[a-z\\d;&%_.~+=-]*)?(?:#[a-z\\d\\-_]*)?$`,
  "i",
);

const isDismissal = (link: string) => link.trim() === NATIVE_DISMISS;

/** What a button of the update screens may lead to. */
export const validURL = (link: string): boolean => isDismissal(link) || WEB_LINK.test(link);

export async function handleOpenURLExternally(link: string): Promise<void> {
  if (isDismissal(link)) {
    logger.reportState(ReportedState.FORCE_UPGRADE, "NATIVE_DISMISS");
    AnalyticsMORVASK.modalClosed();
    rootNavigation.goBack();
    return;
  }
  // A check that itself fails counts as "can't be opened".
  if (!(await canOpen(link).catch(() => false))) {
    logger.reportState(ReportedState.FORCE_UPGRADE, "UNSUPPORTED_URL");
    logger.info(`Cannot open URI:  ${link}`);
    return;
  }
  logger.reportState(ReportedState.FORCE_UPGRADE, "SUPPORTED_OPENS_URL");
  await open(link).catch((error) => logger.error("The update link could not be opened", error));
}
