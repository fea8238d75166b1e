import { logger } from "@quarvel/core/logger";
import { getErrorCode, mayHaveArrived } from "@quarvel/core/network";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { text } from "./texts";

const FIRST_TIER_FAILURES = 2;

interface Words {
  title?: string;
  text?: string;
  tier2Title?: string;
  /** For a change that may have been made all the same: the others would claim that it wasn't. */
  open?: { title: string; text: string };
}

function createReporter() {
  let failuresInARow = 0;
  return {
    /** `isUndo` for a resume or an unblock; `words` take the place of the reporter's own. */
    handleTieredError(error: unknown, isUndo = false, tier2Text?: string, words?: Words) {
      logger.warn("A home-network change failed", getErrorCode(error, "DOMIVO"));
      failuresInARow += 1;
      if (mayHaveArrived(error)) {
        return showToast({
          iconType: ToastIconType.ERROR_ALERT_ICON,
          ...(words?.open ?? failureWords("unknown")),
        });
      }
      const reason = failureWords("refused", error);
      if (failuresInARow > FIRST_TIER_FAILURES && !reason) {
        return showToast({
          iconType: ToastIconType.ERROR,
          title: words?.tier2Title || text("homeControls.failure.stillTitle"),
          text: tier2Text || text("homeControls.failure.stillText"),
        });
      }
      showToast({
        iconType: ToastIconType.ERROR_ALERT_ICON,
        title: words?.title || text("homeControls.failure.title"),
        text: words?.text || text(isUndo ? "homeControls.failure.undoText" : "homeControls.failure.text"),
        ...reason,
      });
    },
    /** A success says nothing, so what the last failure said is taken back. */
    handleApiSuccess() {
      if (failuresInARow > 0) showToast({ show: false });
      failuresInARow = 0;
    },
  };
}

/**
 * Twice a failure asks to try again; from the third in a row it says that this will not help for now. A refusal says why,
 * as often as it comes.
 */
export const useTieredErrors = () => useState(createReporter)[0];
