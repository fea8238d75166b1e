import { onSessionEnd } from "@quarvel/core/session";
import { getScopedDispatch, type RootState, reducerManager } from "@quarvel/core/store";
import type { UnknownAction } from "@reduxjs/toolkit";
import { shallowEqual } from "react-redux";
import { createPageSlice, type PageSlice, type PageState } from "./pageSlice";

/** One key of the store holds the states of all open pages, by the names of their slices. */
const STORE_KEY = "pageBuilderPages";

type Pages = Record<string, PageState>;

/**
 * Gives each open page a slice of its own: the dashboards of two lines are two pages of one name. A page takes its
 * slice while it is drawn, when the store must not change, and joins the store once it stands.
 */
class SkeletonPageSliceRegistry {
  private readonly open = new Map<string, PageSlice>();
  /** Left in the store by a page that did not release them, by page name. */
  private readonly left = new Map<string, PageSlice>();
  private acquired = 0;

  constructor() {
    // A slice's first state names the account and line of the customer who opened its page.
    onSessionEnd(() => {
      for (const slice of this.left.values()) this.release(slice);
      this.left.clear();
    });
  }

  acquire(pageName: string, initialState?: PageState): PageSlice {
    const slice = this.left.get(pageName);
    if (slice) return slice;
    this.acquired += 1;
    return createPageSlice(`${pageName}#${this.acquired}`, pageName, initialState);
  }

  join(slice: PageSlice): void {
    reducerManager.registerReducer(STORE_KEY, this.reducer);
    this.open.set(slice.name, slice);
    this.left.delete(slice.pageName);
  }

  leave(slice: PageSlice): void {
    this.left.set(slice.pageName, slice);
  }

  release(slice: PageSlice): void {
    this.open.delete(slice.name);
    getScopedDispatch()({ type: `${slice.name}/released` });
  }

  private readonly reducer = (pages: Pages = {}, action: UnknownAction): Pages => {
    const next = Object.fromEntries(
      [...this.open.values()].map(({ name, reducer }) => [name, reducer(pages[name], action)]),
    );
    return shallowEqual(pages, next) ? pages : next;
  };
}

export const skeletonPageSliceRegistry = new SkeletonPageSliceRegistry();

export const selectPageState =
  (slice: PageSlice) =>
  (state: RootState): PageState =>
    (state[STORE_KEY] as Pages | undefined)?.[slice.name] ?? slice.getInitialState();
