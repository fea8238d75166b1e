import { logger } from "@quarvel/core/logger";
import { useLinkTo } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useLinkingFeed } from "./linkingHub";

/** Stands inside the navigation container and opens what the linking hub is asked for. */
export function LinkingHelper() {
  const feed = useLinkingFeed();
  const linkTo = useLinkTo();
  const opened = useRef(feed);

  useEffect(() => {
    if (!feed.to || opened.current === feed) return;
    opened.current = feed;
    logger.info("LinkingHelper opening deep link:", `/${feed.to}`);
    linkTo(`/${feed.to}`);
  }, [feed, linkTo]);

  return null;
}
