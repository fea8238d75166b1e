import { createContext, useContext, useLayoutEffect } from "react";

export const CardArrivalContext = createContext<((cardName: string) => void) | undefined>(undefined);

/** True for a card that loads out of sight, until those above it have their places. */
export const IsHeldBackContext = createContext(false);

/** Drawn with a card, or with what stands for it for good, it tells the page that the place has its height. */
export function CardArrival({ cardName }: { cardName: string }) {
  const onArrival = useContext(CardArrivalContext);
  useLayoutEffect(() => onArrival?.(cardName), [onArrival, cardName]);
  return null;
}
