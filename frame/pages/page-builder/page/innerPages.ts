import { createContext, useContext, useEffect, useState } from "react";

type Refetch = () => unknown;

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

  return { innerPages, refetchAll: () => Promise.all([refetch, ...innerPages].map((each) => each())) };
}
