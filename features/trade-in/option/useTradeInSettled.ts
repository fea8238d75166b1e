import { tradeInText } from "@quarvel/features/trade-in/offers";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import {
  createSkeletonSelector,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { RetryPositions, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";
import type { TradeInPageValues } from "./tradeInOption";

const selectIsAwaited = createSkeletonSelector((state) => {
  const { tradeInChoice, selectedTradeIn } = state as TradeInPageValues;
  return tradeInChoice === "tradeIn" && !selectedTradeIn;
});

interface WayOn {
  isIncomplete?: boolean;
  onPress: () => void;
}

/**
 * A page's way on, which waits until it is known what the phone in trade brings for the new one: without that the credit
 * would be lost unnoticed. A press says so, and offers to go on without it.
 */
export function useTradeInSettled<Button extends WayOn>(button: Button): Button {
  const share = useUpdateSkeletonState();
  const isAwaited = useSkeletonSelector(selectIsAwaited);
  if (!isAwaited || button.isIncomplete) return button;
  const tell = () =>
    showToastOfPage({
      title: text("tradeInOption.awaited"),
      text: text("tradeInOption.awaitedText"),
      iconType: ToastIconType.CLOCK_ALERT,
      actionButtonLabel: tradeInText("tradeInSteps.goOnWithout"),
      actionPosition: RetryPositions.BOTTOM,
      action: () => share({ tradeInChoice: "noThanks" } satisfies TradeInPageValues),
    });
  return { ...button, isIncomplete: true, onPress: tell };
}
