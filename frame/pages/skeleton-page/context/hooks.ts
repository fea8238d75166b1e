/*
 * Gives cards typed access to their page's shared record. Selectors receive the bare record, while
 * the store underneath holds it together with the functions that change it. The selecting hooks
 * draw a component again when its selection changes; the utils read without subscribing. The hooks
 * need a page's provider above them and throw without one.
 */
import type { PageSkeleton } from "@quarvel/core/types";
import { useMemo } from "react";
import {
  type PageState,
  type StoreContextValue,
  useStoreContextMultiSelector,
  useStoreContextSelector,
  useStoreContextUtils,
} from "./skeletonStoreContextUtils";

type Selector<Selected> = (state: PageState) => Selected;

/** Marks a selector of a page's shared record. */
export const createSkeletonSelector = <Selected>(selector: Selector<Selected>): Selector<Selected> =>
  selector;

export const selectSkeletonData = createSkeletonSelector<PageSkeleton | undefined>(
  ({ skeletonData }) => skeletonData,
);
export const selectIsInitialized = createSkeletonSelector<boolean>(({ isInitialized }) => !!isInitialized);

/**
 * Results are compared with `Object.is`, so a selector that builds a new object on each call never
 * counts as unchanged; use `useSkeletonMultiSelector` for those.
 */
export const useSkeletonSelector = <Selected>(selector: Selector<Selected>): Selected =>
  useStoreContextSelector(({ context }) => selector(context));

/**
 * Compares the gathered values one level deep: a new object with the same keys and identical
 * values causes no new drawing.
 */
export const useSkeletonMultiSelector = <Selected extends object>(selector: Selector<Selected>): Selected =>
  useStoreContextMultiSelector(({ context }) => selector(context));

/**
 * A change of the record keeps this function's identity, so a component that only writes isn't
 * drawn again.
 */
export const useUpdateSkeletonState = (): StoreContextValue["updateContext"] =>
  useStoreContextSelector(({ updateContext }) => updateContext);

export const useResetSkeletonState = (): StoreContextValue["resetContext"] =>
  useStoreContextSelector(({ resetContext }) => resetContext);

export const useSkeletonActions = (): Pick<StoreContextValue, "updateContext" | "resetContext"> =>
  useStoreContextMultiSelector(({ updateContext, resetContext }) => ({ updateContext, resetContext }));

/** Reads the record at the moment of the call; the component is not told of changes. */
export function useSkeletonUtils() {
  const { getStoreContextValue } = useStoreContextUtils();
  return useMemo(
    () => ({
      getSkeletonState: () => getStoreContextValue().context,
      getSkeletonSelector: <Selected>(selector: Selector<Selected>) =>
        selector(getStoreContextValue().context),
    }),
    [getStoreContextValue],
  );
}
