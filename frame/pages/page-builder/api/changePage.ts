import { getScopedDispatch } from "@quarvel/core/store";
import type { PageTreeSection } from "@quarvel/core/types";
import type { PageRequest } from "@quarvel/frame/pages/page-builder/registry";
import type { UnknownAction } from "@reduxjs/toolkit";
import { pageBuilderApi } from "./pageBuilderApi";

/** Changes, in place, what is known of a page; nothing if the page is no longer known. */
export function changePage(request: PageRequest, change: (sections: PageTreeSection[]) => void): void {
  const patch = pageBuilderApi.util.updateQueryData("getPage", request, ({ pages }) =>
    change(pages.flatMap(({ sections }) => sections)),
  );
  // The store's own type does not name the keys that rooms register.
  getScopedDispatch()(patch as unknown as UnknownAction);
}
