import { Live } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getCmsFeed } from "@quarvel/core/network";
import { isRecord } from "@quarvel/core/utils/pure";
import { translate } from "./texts";

interface LoginAnimationContent {
  header?: string;
  subHeader?: string;
  /** The address of the animation to play. */
  skinAnimation?: string;
}

const PATH = ["brenlow-cms-feed", "loginanimationpage", "contentFragments", "loginanimationpage", "master"];

/** What the login animation says and plays: the carrier's content, or the app's own texts without it. */
class LoginAnimationManager {
  private readonly content = new Live<LoginAnimationContent>({});

  /** Draws again when the content arrives. */
  readonly useContent = this.content.useValue;

  get headerText(): string {
    return this.content.value.header || translate("loginLoader.header");
  }

  get subHeaderText(): string {
    return this.content.value.subHeader || translate("loginLoader.subText");
  }

  get skinAnimationUrl(): string {
    return this.content.value.skinAnimation ?? "";
  }

  async init(): Promise<void> {
    try {
      const isHeadless = featureFlagsManager.getFeatureFlag("SVC_LOGIN_ANIMATION_SANITY_ENABLED");
      this.content.value = contentIn(await getCmsFeed("loginanimationpage", isHeadless));
    } catch (error) {
      logger.error("Failed to init login animation, err:", error);
    }
  }
}

/** The feed stands alone or inside a `payload`. */
function contentIn(feed: unknown): LoginAnimationContent {
  const start = isRecord(feed) && isRecord(feed.payload) ? feed.payload : feed;
  let found: unknown = start;
  for (const name of PATH) found = isRecord(found) ? found[name] : undefined;
  if (!isRecord(found)) throw new Error("The feed holds no login animation");
  return found;
}

export const loginAnimationManager = new LoginAnimationManager();
