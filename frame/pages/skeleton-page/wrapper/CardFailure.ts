import { createContext, useContext, useLayoutEffect } from "react";

type Report = (cardName: string, refetch: (() => void) | undefined) => void;

export const CardFailureContext = createContext<Report | undefined>(undefined);

/** Tells the page while the card is missing, and how to fetch it again. */
export function useReportFailure(cardName: string, hasFailed: boolean, refetchCard: () => void): void {
  const report = useContext(CardFailureContext);
  useLayoutEffect(() => {
    if (!hasFailed) return;
    report?.(cardName, refetchCard);
    return () => report?.(cardName, undefined);
  }, [report, cardName, hasFailed, refetchCard]);
}
