import { useScopedDispatch, useScopedSelector } from "@quarvel/core/store";
import { bindActionCreators } from "@reduxjs/toolkit";
import { useContext, useMemo } from "react";
import { shallowEqual } from "react-redux";
import { createPageSlice, type PageState } from "./pageSlice";
import { SkeletonPageContext } from "./SkeletonPageProvider";
import { selectPageState } from "./skeletonPageSliceRegistry";

/** Cards also stand on pages of the other engine: there they read an empty state, and what they write is lost. */
const noPage = createPageSlice("noPage", "");

const usePageSlice = () => useContext(SkeletonPageContext)?.slice ?? noPage;

type Selectors = Record<string, (state: PageState) => unknown>;

/** Several values of the page's state, each under the name of its selector. */
export function useSkeletonPageSelectMany<Selected extends Selectors>(selectors: Selected) {
  const selectPage = selectPageState(usePageSlice());
  return useScopedSelector((state) => {
    const page = selectPage(state);
    const values = Object.entries(selectors).map(([name, select]) => [name, select(page)]);
    return Object.fromEntries(values) as { [Name in keyof Selected]: ReturnType<Selected[Name]> };
  }, shallowEqual);
}

export function useSkeletonPageActions() {
  const { actions } = usePageSlice();
  const dispatch = useScopedDispatch();
  return useMemo(() => bindActionCreators(actions, dispatch), [actions, dispatch]);
}
