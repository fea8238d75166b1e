/*
 * Puts a fire-and-forget face on the shared `morvask` pipeline: callers get nothing back, and a
 * rejected entry ends as a debug line. `modalClosed` is passed through from the repeat checks
 * unwrapped.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { forgetClosedModal } from "../checks/repeats";
import type { EventRecord } from "../types";
import { morvask } from "./morvask";
import type { QueueAnswer } from "./types";

/** Whoever reports an event never hears of the pipeline's troubles. */
function quietly(entry: (event: EventRecord) => Promise<QueueAnswer>) {
  // The entries are async arrow fields, so a missing event comes back as a rejection for `catch`,
  // and `this` survives being passed along.
  return (event: EventRecord): void => {
    entry(event).catch((error) => logger.debug("AnalyticsMORVASK: not sent", getErrorMessage(error)));
  };
}

export const AnalyticsMORVASK = {
  sendPageLoad: quietly(morvask.pageLoad),
  sendLinkClick: quietly(morvask.linkClick),
  sendBackClick: quietly(morvask.linkClick),
  sendImpressionView: quietly(morvask.impressionsView),
  sendImpressionLinkClick: quietly(morvask.impressionsLinkClick),
  sendFormResponseEvent: quietly(morvask.formResponse),
  sendSystemEvent: quietly(morvask.systemEvent),
  /** For features whose page load carried `pageLoadModalKey`. */
  modalClosed: forgetClosedModal,
};
