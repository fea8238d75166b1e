import type { ImpressionClick } from "@quarvel/core/analytics";
import { CardAction } from "@quarvel/features/security/names";
import { handleOpenApplicationUrl, handleWebViewUrl } from "@quarvel/features/security/pieces";
import { sendClickImpression } from "@quarvel/frame/pages/card-factory/links";
import { useCallback } from "react";
import type { ActionOfCard } from "../cardData";

/** The press on a card's action: it opens an app, a store page or a page of the site. */
export const useNavigateToApp = (action?: ActionOfCard, click?: ImpressionClick, positionIndex = 0) =>
  useCallback(() => {
    if (click) sendClickImpression(click, positionIndex);
    const url = action?.data?.handoffUrl;
    if (action?.type === CardAction.DOWNLOAD || action?.type === CardAction.MANAGE) {
      void handleOpenApplicationUrl(url);
    } else if (action?.type === CardAction.UPGRADE) handleWebViewUrl(url);
  }, [action, click, positionIndex]);
