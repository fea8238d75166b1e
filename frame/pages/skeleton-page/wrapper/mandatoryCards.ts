/*
 * Reduces the request results of the page's mandatory cards, held in the skeleton state, to one
 * status: valid, or failed with an error status. An effect works it out again whenever the list
 * changes, and a reset puts it back to valid until the next change. The init flag lives apart from
 * this in a ref, so setting it causes no render.
 */
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { useCallback, useEffect, useRef, useState } from "react";

/** How the request for a card went without which the page makes no sense. */
export interface MandatoryCard {
  name: string;
  isError?: boolean;
  error?: { status?: number };
}

interface MandatoryCardsStatus {
  isValid: boolean;
  errorStatus?: number;
}

/**
 * An empty list passes, and so does a card whose isError is still undefined.
 */
export const validateMandatoryCards = (cards: MandatoryCard[]): boolean =>
  cards.every(({ isError }) => !isError);

/**
 * The first failure in list order wins: with 500 before 404, the status is 500.
 */
export const getMandatoryCardsError = (cards: MandatoryCard[]): MandatoryCard["error"] =>
  cards.find(({ isError }) => isError)?.error;

/**
 * One shared object, so setting it while it is already the status gives React nothing new to
 * render.
 */
const VALID: MandatoryCardsStatus = { isValid: true };

export function useMandatoryCardsData() {
  const mandatoryCards = useSkeletonSelector<MandatoryCard[] | undefined>((state) => state.mandatoryCards);
  const [mandatoryCardsStatus, setStatus] = useState(VALID);
  const shouldInit = useRef(true);

  useEffect(() => {
    if (!mandatoryCards) return;
    setStatus(
      validateMandatoryCards(mandatoryCards)
        ? VALID
        : { isValid: false, errorStatus: getMandatoryCardsError(mandatoryCards)?.status },
    );
  }, [mandatoryCards]);

  return {
    mandatoryCardsStatus,
    resetMandatoryCardStatus: useCallback(() => setStatus(VALID), []),
    // A getter, so that a caller reads the flag as it is now and not as it was at the last render.
    get shouldInitMandatoryCards() {
      return shouldInit.current;
    },
    setShouldInitMandatoryCards: useCallback((should: boolean) => {
      shouldInit.current = should;
    }, []),
  };
}
