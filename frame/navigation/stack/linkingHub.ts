import { Live } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";

export interface LinkingFeed {
  /** A path of the linking configuration without its leading "/"; empty until the first one. */
  to: string;
}

class LinkingHub {
  private readonly feed = new Live<LinkingFeed>({ to: "" });
  readonly linkingFeed$ = this.feed.changes$;
  readonly useLinkingFeed = this.feed.useValue;

  /** Opens a page by its path, again and again if asked for the same one. */
  openLinkingUrl = (path: string) => {
    logger.info("linkingHub opening new deep link url", path);
    if (path) this.feed.value = { to: path };
  };
}

export const appLinkingHub = new LinkingHub();
export const { useLinkingFeed } = appLinkingHub;
