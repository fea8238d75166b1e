import { useEffect, useState } from "react";
import { type CardVisibilityOptions, createDisplayCounter } from "./displayCounter";

const displayCounter = createDisplayCounter();

/** Whether a card may show that is meant for a customer's first sessions only; hidden until that is known. */
export function useCardVisibility({ cardId, displayCount, uniqueId }: CardVisibilityOptions): boolean {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    let isWanted = true;
    displayCounter.mayShow({ cardId, displayCount, uniqueId }).then((isAllowed) => {
      if (isWanted) setIsVisible(isAllowed);
    });
    return () => {
      isWanted = false;
    };
  }, [cardId, displayCount, uniqueId]);

  return isVisible;
}
