import { tellObstacle, useNothingMissing, useObstacle } from "@quarvel/features/buying/obstacles";
import { tradeInText } from "@quarvel/features/trade-in/offers";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { useSkeletonMultiSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { RetryPositions, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";
import { isTradeInToAnswer, TRADE_IN_CARDS, type TradeInPageValues } from "./tradeInOption";

interface WayOn {
  isIncomplete?: boolean;
  onPress: () => void;
}

const NONE: string[] = [];

export const tellTradeInOpen = () => tellObstacle(text("tradeInOption.open"), text("tradeInOption.openText"));

/**
 * A page's way on, which waits until the trade-in is offered, answered, and valued for the new phone: without that the
 * credit would be lost unnoticed. A press says what is missing, and offers to go on without it where nobody knows how
 * long that takes.
 */
export function useTradeInSettled<Button extends WayOn>(button: Button): Button {
  const share = useUpdateSkeletonState();
  const { isToAnswer, isOffered, isAwaited } = useSkeletonMultiSelector((page: TradeInPageValues) => ({
    isToAnswer: isTradeInToAnswer(page),
    isOffered: !!page.isTradeInOffered,
    isAwaited: page.tradeInChoice === "tradeIn" && !page.selectedTradeIn,
  }));
  const offered = useNothingMissing(
    button,
    isToAnswer ? TRADE_IN_CARDS : NONE,
    tradeInText("tradeInSteps.goOnWithout"),
  );
  const tellAwaited = useObstacle(isAwaited ? text("tradeInOption.awaited") : undefined, (title) =>
    showToastOfPage({
      title,
      text: text("tradeInOption.awaitedText"),
      iconType: ToastIconType.CLOCK_ALERT,
      actionButtonLabel: tradeInText("tradeInSteps.goOnWithout"),
      actionPosition: RetryPositions.BOTTOM,
      action: () => share({ tradeInChoice: "noThanks" } satisfies TradeInPageValues),
    }),
  );
  if (offered.isIncomplete) return offered;
  if (isToAnswer && isOffered) return { ...button, isIncomplete: true, onPress: tellTradeInOpen };
  return isAwaited ? { ...button, isIncomplete: true, onPress: tellAwaited } : button;
}
