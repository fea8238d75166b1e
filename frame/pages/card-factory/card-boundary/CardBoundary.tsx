/*
 * Wraps a card in a DrawBoundary whose replacement is the error that the card factory supplies for
 * the page, whichever card failed.
 */
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import type { ReactNode } from "react";

interface CardBoundaryProps {
  cardName: string;
  page: string;
  data: unknown;
  /**
   * When true, the boundary gets no replacement, so the factory is not asked for an error.
   */
  hideOnError?: boolean;
  children: ReactNode;
}

/** Draws a card, or an error in its place where that fails. */
export const CardBoundary = ({ cardName, page, data, hideOnError, children }: CardBoundaryProps) => (
  <DrawBoundary
    what={`The card ${cardName}`}
    data={data}
    instead={hideOnError ? undefined : <CardError pageName={page} />}
  >
    {children}
  </DrawBoundary>
);

const CardError = ({ pageName }: { pageName: string }) => cardFactory.getCardErrorByPageName({ pageName });
