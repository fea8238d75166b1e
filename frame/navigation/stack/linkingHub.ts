import { logger } from "@quarvel/core/logger";
import { useEffect, useState } from "react";
import { BehaviorSubject, type Observable } from "rxjs";

export interface LinkingFeed {
  /** A path of the linking configuration without its leading "/"; empty until the first one. */
  to: string;
}

class LinkingHub {
  private readonly feed = new BehaviorSubject<LinkingFeed>({ to: "" });
  readonly linkingFeed$: Observable<LinkingFeed> = this.feed.asObservable();

  /** Opens a page by its path, again and again if asked for the same one. */
  openLinkingUrl = (path: string) => {
    logger.info("linkingHub opening new deep link url", path);
    if (path) this.feed.next({ to: path });
  };
}

export const appLinkingHub = new LinkingHub();

export function useLinkingFeed(): LinkingFeed {
  const [latest, setLatest] = useState<LinkingFeed>({ to: "" });
  useEffect(() => {
    const subscription = appLinkingHub.linkingFeed$.subscribe(setLatest);
    return () => subscription.unsubscribe();
  }, []);
  return latest;
}
