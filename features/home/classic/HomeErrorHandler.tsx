import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { handleFeedError, PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { useEffect } from "react";

/** The home page could not be loaded: there is no other page to go to, so it offers another try. */
export function HomeErrorHandler() {
  useEffect(() => handleFeedError(() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)), []);
  return <PageError />;
}
