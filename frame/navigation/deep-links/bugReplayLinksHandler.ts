/*
 * Recognises replay links in builds that aren't for the store, and hands their id and environment
 * settings to `EnvConfigManager`. A link may come on the replay host or under the replay path of
 * the mobile site.
 */
import { appConfig, settings } from "@quarvel/core/config";
import { EnvConfigManager } from "@quarvel/core/environment";
import type { ExternalLinkHandler } from "./handler";
import { isOnMobileSite, isSecureLinkTo, parseLink, pathOf, textOf } from "./parseLink";

const BUG_REPLAY_HOST = `rr.${settings.webDomain}`;
const BUG_REPLAY_PATH = "/myquarvel/native/rr";

/** Puts a tester's app into the environment in which a fault was recorded. */
export const BugReplayLinksHandler: ExternalLinkHandler = {
  shouldHandleLink: (url) =>
    !appConfig.isStoreBuild &&
    (isSecureLinkTo(BUG_REPLAY_HOST, url) ||
      (isOnMobileSite(url) && pathOf(url).startsWith(BUG_REPLAY_PATH))),

  handleLink: (url) => {
    // Takes what follows "/rr/" up to the query: "/rr/a1?env=x" gives "a1". The path check above
    // asks for no slash after "rr", so a link can get here without an id and is then dropped.
    const replayId = /\/rr\/([^?]*)/.exec(url)?.[1];
    if (replayId === undefined) return;
    const { env, brenlowUrl, norvoUrl, skiplogin } = parseLink(url).query;
    return EnvConfigManager.updateEnvForBugReplay(
      replayId,
      textOf(env) ?? "",
      textOf(brenlowUrl) ?? "",
      textOf(norvoUrl) ?? "",
      textOf(skiplogin) ?? "",
    );
  },
};
