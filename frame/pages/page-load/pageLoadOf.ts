import type { PageLoad } from "@quarvel/core/analytics";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

const FULL_ADDRESS = "page.location._addressBarFullURL";

/** What a page of the server reports: the server's words, those of the screen over them, and the link that led here. */
export function pageLoadOf(
  page: PageLoad,
  override: PageLoad | undefined,
  originator: Pick<LinkDescriptor, "originalUrl"> | undefined,
): PageLoad {
  return {
    ...page,
    ...override,
    optionalData: {
      ...page.optionalData,
      ...override?.optionalData,
      ...(originator?.originalUrl && { [FULL_ADDRESS]: originator.originalUrl }),
    },
  };
}
