import { logger } from "@quarvel/core/logger";
import { createContext, type ReactNode, useLayoutEffect, useMemo, useRef, useState } from "react";
import type { PageSlice, PageState } from "./pageSlice";
import { skeletonPageSliceRegistry } from "./skeletonPageSliceRegistry";

export const SkeletonPageContext = createContext<{ pageName: string; slice: PageSlice } | undefined>(
  undefined,
);

export interface SkeletonPageProviderProps {
  /** Another name begins a new page. */
  pageName: string;
  initialState?: PageState;
  /** Off, the state outlives the page, for the next page of that name. */
  autoUnregister?: boolean;
  children?: ReactNode;
}

export const SkeletonPageProvider = (props: SkeletonPageProviderProps) => (
  <PageWithState key={props.pageName} {...props} />
);

function PageWithState({
  pageName,
  initialState,
  autoUnregister = true,
  children,
}: SkeletonPageProviderProps) {
  const [slice] = useState(() => skeletonPageSliceRegistry.acquire(pageName, initialState));
  const value = useMemo(() => ({ pageName, slice }), [pageName, slice]);
  return (
    <SkeletonPageContext value={value}>
      <SliceInStore slice={slice} autoUnregister={autoUnregister} />
      {children}
    </SkeletonPageContext>
  );
}

/** Stands before the page's cards: the state is in the store by the time that their effects write to it. */
function SliceInStore({ slice, autoUnregister }: { slice: PageSlice; autoUnregister: boolean }) {
  const releases = useRef(autoUnregister);
  releases.current = autoUnregister;

  useLayoutEffect(() => {
    skeletonPageSliceRegistry.join(slice);
    return () => {
      if (!releases.current) return skeletonPageSliceRegistry.leave(slice);
      logger.warn(`[SkeletonPageProvider] Releasing skeleton page slice for page: ${slice.pageName}`);
      skeletonPageSliceRegistry.release(slice);
    };
  }, [slice]);
  return null;
}
