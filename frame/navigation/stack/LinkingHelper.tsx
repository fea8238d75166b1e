import { logger } from "@quarvel/core/logger";
import { isScreenThere, rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { getStateFromPath, useLinkTo } from "@react-navigation/native";
import { useEffect } from "react";
import { linkingConfig } from "./linkingConfig";
import { type LinkingFeed, useLinkingFeed } from "./linkingHub";

/** The configuration places its pages in tabs, and not every tab set has them all. */
function isInShownTabs(path: string): boolean {
  const mainPage = getStateFromPath(path, linkingConfig.config)?.routes[0]?.state;
  return !mainPage || isScreenThere(mainPage.routes[0]?.name ?? "");
}

/** Kept beside the component: drawn anew, it would open the last page once more. */
let opened: LinkingFeed | undefined;

/** Stands inside the navigation container and opens what the linking hub is asked for, also what was asked before. */
export function LinkingHelper() {
  const feed = useLinkingFeed();
  const linkTo = useLinkTo();

  useEffect(() => {
    if (!feed.to || opened === feed) return;
    opened = feed;
    logger.info("LinkingHelper opening deep link:", `/${feed.to}`);
    if (isInShownTabs(feed.to)) linkTo(`/${feed.to}`);
    else rootNavigation.navigate(screenFromServer(feed.to));
  }, [feed, linkTo]);

  return null;
}
