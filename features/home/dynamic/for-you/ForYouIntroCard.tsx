/*
 * Wraps the generic card as a stop of the home's tour and makes pressing it start that tour. The
 * steps' contents arrive with the card's data and are handed to the walkthrough when it renders.
 * Once the journey is completed, and if the flag allows, the swipe hint plays on this same card.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { ScrollDirection, setScrollDirection } from "@quarvel/core/utils/hooks";
import {
  JourneyStatus,
  PageName,
  type Tooltip,
  useCurrentTooltip,
  useWalkthroughData,
  walkthroughManager,
} from "@quarvel/frame/prompts/walkthrough";
import { useSwipeToDeleteDemo } from "@quarvel/ui/library/swipe";
import { TourStop } from "../TourStop";
import ForYouGenericCard, { type ForYouCard } from "./ForYouGenericCard";

export interface ForYouIntro extends ForYouCard {
  infoToOpenNativeFlow?: { popupsAfterMerge?: Tooltip[] };
  /**
   * The two delays time the hint's swipe to the left and then to the right.
   */
  delaysConfig?: { beforeShowToDeleteInMs?: number; afterClickOnDeleteInMs?: number };
}

/**
 * Scrolls up first, because the tour begins at the greeting and the customer may have scrolled
 * past it.
 */
function startTour() {
  setScrollDirection(ScrollDirection.Up);
  void walkthroughManager.startJourney(PageName.HOME_PAGE, true);
}

/** Offers the walkthrough, and after it shows that such cards can be swiped away. */
export default function ForYouIntroCard({ infoToOpenNativeFlow, delaysConfig, ...card }: ForYouIntro) {
  const popups = infoToOpenNativeFlow?.popupsAfterMerge;
  // The first popup's location stands for the whole tour. With no popups both arguments are
  // undefined or empty, and the card still renders.
  useWalkthroughData(popups?.[0]?.location, popups, delaysConfig);

  const { journeyStatus } = useCurrentTooltip();
  const hasHint = useFeatureFlagEnabled("SVC_FOR_YOU_INTRO_CARD_ENABLE_PEEK_A_BOO");
  // Hint and callback are spread or set after the card's data, so the data can't override them.
  const hint = useSwipeToDeleteDemo({
    trigger: hasHint && journeyStatus === JourneyStatus.COMPLETED,
    delayBeforeSwipeLeft: delaysConfig?.beforeShowToDeleteInMs,
    delayBeforeSwipeRight: delaysConfig?.afterClickOnDeleteInMs,
  });

  return (
    <TourStop at="forYou">
      <ForYouGenericCard {...card} {...hint} onClickCallback={startTour} />
    </TourStop>
  );
}
