/*
 * Turns a native link into a move to the case it names.
 */
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";

/** "native://caseDetails?caseNumber=CM2048117". A link that names no case opens the list. */
export default function openCase({ url = "" }: LinkDescriptor): void {
  // "?caseNumber=CM2048117&x=1" gives "CM2048117", as the match ends at "&". An empty number
  // doesn't match and leaves caseNumber undefined.
  const [, caseNumber] = /[?&]caseNumber=([\w-]+)/.exec(url) ?? [];
  if (caseNumber) rootNavigation.navigate(SupportStackScreenName.CASE_DETAILS_SCREEN, { caseNumber });
  else rootNavigation.navigate(SupportStackScreenName.CASE_LIST_SCREEN);
}
