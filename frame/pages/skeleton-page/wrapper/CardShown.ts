import { useSkeletonUtils, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect } from "react";

/** Drawn with a card's answer, even one that holds nothing, it names the card among the page's `shownCards`. */
export function CardShown({ cardName }: { cardName: string }) {
  const { getSkeletonState } = useSkeletonUtils();
  const update = useUpdateSkeletonState();
  useLayoutEffect(() => {
    function tell(isShown: boolean) {
      const { shownCards }: { shownCards?: string[] } = getSkeletonState();
      const others = shownCards?.filter((name) => name !== cardName);
      if (others) update({ shownCards: isShown ? [...others, cardName] : others });
    }
    tell(true);
    return () => tell(false);
  }, [cardName, getSkeletonState, update]);
  return null;
}
