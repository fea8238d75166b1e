/*
 * Times each stretch of waiting anew and gives the element to draw meanwhile, or undefined for
 * none. A stretch lasts while the service wants a loader and the page is loading.
 */
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { webService } from "@quarvel/frame/web/service";
import { type ReactElement, useEffect, useState } from "react";
import { CUSTOM_LOADER_TIMEOUT_DURATION } from "./browserLayout";
import { WebViewLoader } from "./WebViewLoader";

/** The link's own loader, until its page is there, says so itself, or has taken too long. */
export function useCustomLoader(
  link: LinkDescriptor | undefined,
  isLoading: boolean,
): ReactElement | undefined {
  const isWanted = webService.useShowCustomWaitingIndication() && isLoading;
  const [isTimeUp, setIsTimeUp] = useState(false);

  useEffect(() => {
    if (!isWanted) return;
    // Without this, a wait that ran out would leave the next one with no loader.
    setIsTimeUp(false);
    const timer = setTimeout(() => setIsTimeUp(true), CUSTOM_LOADER_TIMEOUT_DURATION);
    return () => clearTimeout(timer);
  }, [isWanted]);

  return isWanted && !isTimeUp ? (link?.customLoader ?? <WebViewLoader />) : undefined;
}
