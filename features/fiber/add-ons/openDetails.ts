/*
 * Reports the press on a details link and opens the screen it leads to.
 */
import type {
  FiberExtenderDetailsNavigationPageName,
  FiberLumaroProDetailsNavigationPageName,
  FiberVexlonDetailsNavigationPageName,
} from "@quarvel/features/fiber/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import type { FiberAddonDetailsLink } from "./records";

/**
 * The union of a table's values: for `{ A: "a", B: "b" }` it is "a" | "b". New entries in the
 * tables below are therefore accepted without a change here.
 */
type Names<Table> = Table[keyof Table];

export type FiberDetailsScreen =
  | Names<typeof FiberLumaroProDetailsNavigationPageName>
  | Names<typeof FiberVexlonDetailsNavigationPageName>
  | Names<typeof FiberExtenderDetailsNavigationPageName>;

/** The details lie over the page, which keeps all that was chosen. */
export function openDetails(screen: FiberDetailsScreen, link: FiberAddonDetailsLink) {
  reportClick(link.linkClickAnalytics);
  // The analytics for closing travel along as a parameter, so the details screen doesn't have to
  // look up the extra it was opened from.
  rootNavigation.navigate(screen, {
    closeButtonLinkClickAnalytics: link.detailsPageCloseButtonLinkClickAnalytics,
  });
}
