/*
 * Decides when the promotion appears and what closing it does. The query's answer, the status in
 * the store and the front page together make it due; after a settling delay the stored count is
 * checked, and the promotion is shown and counted. Closing reports the click, sets the status to
 * inactive, which hides the window and stops the query, and may then open another page.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { isHomeInFront, rootNavigation } from "@quarvel/frame/navigation/root";
import { useEffect, useState, useSyncExternalStore } from "react";
import { CloseReason, type PromotionInfo, PromotionModalStatus, PromotionType } from "./promotion";
import { promotionStorage } from "./promotionStorage";
import { selectPromotionModalStatus, setModalStatus, useGetPromotionModalInfoQuery } from "./state";

/** Asked for unless the mobile configuration names another promotion. */
const DEFAULT_PROMOTION_ID = "home-highlight";
/** The home page and its header are drawn first. */
const SETTLE_MS = 1000;

/** The promotion that is due: once in a run of the app, over the home page, until its limit is reached. */
export function usePromotion() {
  const dispatch = useAppDispatch();
  // The initializer runs once, so the query, the count and the analytics keep the same id while
  // the component is mounted.
  const [promotionId] = useState(
    () => mobileConfigManager.getConfigValue<string>("promotionId") ?? DEFAULT_PROMOTION_ID,
  );
  const isActive = useAppSelector(selectPromotionModalStatus) === PromotionModalStatus.ACTIVE;
  const { data: info } = useGetPromotionModalInfoQuery({ promotionId }, { skip: !isActive });
  const isOnHome = useSyncExternalStore(onNavigation, isHomeInFront);
  const [isShown, setIsShown] = useState(false);

  const isDue = isActive && !isShown && isOnHome && !!info && hasSomethingToShow(info);
  // Without a limit one showing is enough: a stored count of 1 meets 1. A limit of 0 is kept as 0
  // by `??`.
  const limit = info?.displayLimit ?? 1;

  // Leaving the home page within the delay cancels the showing; coming back starts a new full
  // delay.
  useEffect(() => {
    if (!isDue) return;
    // Clearing the timer can't stop a `show` that is already waiting for storage, so this flag is
    // checked after that wait.
    let isStillDue = true;
    async function show() {
      const isUsedUp = await promotionStorage.isPromotionModalDisplayedMaxNumberOfTimes(limit, promotionId);
      if (!isStillDue) return;
      // Ends the matter for this run, so later visits to the home page don't read the count again.
      if (isUsedUp) return void dispatch(setModalStatus(PromotionModalStatus.INACTIVE));
      // This makes `isDue` false and runs the cleanup, but the flag has been checked by then, so
      // the count below still goes ahead. If counting fails, the promotion stays visible and the
      // error is logged.
      setIsShown(true);
      await promotionStorage.increasePromotionModalDisplayedNumberOfTimes(promotionId);
    }
    const settling = setTimeout(
      () => show().catch((error) => logger.error("Counting a promotion failed", getErrorMessage(error))),
      SETTLE_MS,
    );
    return () => {
      isStillDue = false;
      clearTimeout(settling);
    };
  }, [isDue, limit, promotionId, dispatch]);

  function close(reason: CloseReason) {
    // Set for the primary button alone, and undefined if the promotion has no request to follow;
    // the click is then reported with the home address and nothing opens.
    const followed = reason === CloseReason.PRIMARY_BUTTON ? info?.primaryButton : undefined;
    AnalyticsManager.sendRNLinkClick({
      linkName: `${promotionId} ${reason}`,
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: followed?.url ?? "/myquarvelapp/virtual/home",
    });
    dispatch(setModalStatus(PromotionModalStatus.INACTIVE));
    if (followed) nativeFlowNavigationHandler.navigate(followed);
  }

  // A ring by itself belongs to the home page's header.
  const isVisible = isShown && isActive && (isOnHome || !!info?.title);
  return { info: isVisible ? info : undefined, close };
}

/**
 * A tile is turned away here even if it has a title. Anything else, including a missing type,
 * needs a title or a header button to highlight.
 */
const hasSomethingToShow = ({ type, title, highlightedHeaderButtonInfo }: PromotionInfo) =>
  type !== PromotionType.TILE && !!(title || highlightedHeaderButtonInfo?.key);

/**
 * React expects an unsubscribe function, so an empty one stands in when `addListener` returns
 * nothing.
 */
const onNavigation = (onChange: () => void) => rootNavigation.addListener("state", onChange) ?? (() => {});
