import { createContext, useContext, useEffect, useState } from "react";

type Refetch = () => PromiseLike<{ isError: boolean }>;

/** How to fetch anew the pages that stand inside the cards of the page around. */
export const InnerPagesContext = createContext<Set<Refetch> | undefined>(undefined);

/** A pull on a page is meant for all that it shows, the pages inside its cards too. */
export function useInnerPages(refetch: Refetch, isInner: boolean) {
  const [innerPages] = useState(() => new Set<Refetch>());
  const neighbours = useContext(InnerPagesContext);
  useEffect(() => {
    if (!isInner) return;
    neighbours?.add(refetch);
    return () => void neighbours?.delete(refetch);
  }, [isInner, neighbours, refetch]);

  /** Tells whether all that is shown is fresh now. */
  async function refetchAll(): Promise<boolean> {
    const answers = await Promise.all([refetch, ...innerPages].map((each) => each()));
    return !answers.some(({ isError }) => isError);
  }
  return { innerPages, refetchAll };
}
