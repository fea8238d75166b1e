import { getScopedDispatch } from "@quarvel/core/store";
import type { PageTreeSection } from "@quarvel/core/types";
import type { PageRequest } from "@quarvel/frame/pages/page-builder/registry";
import { pageBuilderApi } from "./pageBuilderApi";

/** Changes, in place, what is known of a page; nothing if the page is no longer known. */
export async function changePage(
  request: PageRequest,
  change: (sections: PageTreeSection[]) => void,
): Promise<void> {
  const dispatch = getScopedDispatch();
  const running = () => dispatch(pageBuilderApi.util.getRunningQueryThunk("getPage", request as never));
  // A piece that is on its way is joined to the page as it was when the piece was asked for, which undoes the change.
  while (running()) await running();

  const patch = pageBuilderApi.util.updateQueryData("getPage", request, ({ pages }) =>
    change(pages.flatMap(({ sections }) => sections)),
  );
  dispatch(patch);
}
