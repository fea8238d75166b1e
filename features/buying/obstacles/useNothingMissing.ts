import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import {
  missingCards,
  type PageState,
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { RetryPositions, ToastIconType } from "@quarvel/ui/library/toast";
import { useObstacle } from "./tellObstacle";
import { text } from "./texts";

interface WayOn {
  isIncomplete?: boolean;
  onPress: () => void;
}

/** What a purchase's page remembers of cards that didn't come. Another phone begins without it. */
export interface MissedCards {
  /** Those that the customer has gone on without. */
  passedCards?: string[];
}

export const hasPassed = ({ passedCards = [] }: MissedCards, cards: readonly string[]): boolean =>
  cards.some((name) => passedCards.includes(name));

const missingOf = (page: PageState, cards: readonly string[]) =>
  missingCards(page, cards).filter((name) => !hasPassed(page, [name]));

/**
 * A page's way on, which first says that some of the cards aren't there to choose from. The same message leads on
 * without them: nobody is kept from buying, however long one hangs.
 */
export function useNothingMissing<Button extends WayOn>(
  button: Button,
  cards: readonly string[],
  goOnLabel = text("buyingObstacles.goOnWithout"),
): Button {
  const { getSkeletonState } = useSkeletonUtils();
  const share = useUpdateSkeletonState();
  const missing = useSkeletonSelector((page) => missingOf(page, cards).join());
  const tell = useObstacle(missing, () =>
    showToastOfPage({
      title: text("buyingObstacles.notLoaded"),
      text: text("buyingObstacles.notLoadedText"),
      iconType: ToastIconType.CLOCK_ALERT,
      actionButtonLabel: goOnLabel,
      actionPosition: RetryPositions.BOTTOM,
      action: goOnWithout,
    }),
  );

  function goOnWithout() {
    const { passedCards = [] }: MissedCards = getSkeletonState();
    share({ passedCards: [...passedCards, ...missing.split(",")] });
  }

  if (!missing || button.isIncomplete) return button;
  return { ...button, isIncomplete: true, onPress: tell };
}
