/*
 * Hooks the message center into the app: a header button, two screens and a step at sign-in, with
 * the code behind them loaded by dynamic imports. The polling module arrives with the sign-in step
 * that init registers, and from then on appStateHandler passes the app's states on to it.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger, ReportedState } from "@quarvel/core/logger";
import {
  type HeaderButtonOptions,
  HeaderButtonsMap,
  type HeaderOptions,
  registerHeaderButton,
} from "@quarvel/frame/navigation/headers/registry";
import { lazyComponent, register } from "@quarvel/frame/register";
import type { AppState } from "@quarvel/platform/app-state";
import { createElement } from "react";
import { MessageCenterScreenName } from "./names";
import { title } from "./titles";
import { useHasInbox } from "./useHasInbox";

const MessageCenterButton = lazyComponent<HeaderButtonOptions>(() => import("./MessageCenterButton"));

/** A guest has no bell, and loads none. */
const Bell = Object.assign(
  (options: HeaderButtonOptions) => (useHasInbox() ? createElement(MessageCenterButton, options) : null),
  // During the sign-in: a bell that came later would push the profile button from under the customer's finger.
  { prepare: MessageCenterButton.prepare },
);

/**
 * Returns a function, so the title and the flag are read when a header is asked for and not when
 * this module loads.
 */
const headerOf = (name: "Messages" | "MessageDetails") => (): HeaderOptions => ({
  title: title(`messageCenterTitles.${name}`),
  headerShown: true,
  headerTransparent: featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER"),
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});

/** There from the first sign-in on. */
let polling: typeof import("./unreadPolling") | undefined;

export const messageCenterModule = {
  init() {
    registerHeaderButton(HeaderButtonsMap.MESSAGE_CENTER, Bell);
    register.screen(MessageCenterScreenName.MAIN, {
      at: ["root", "tabs"],
      load: () => import("./inbox/MessageCenterMainScreen"),
      header: headerOf("Messages"),
    });
    register.screen(MessageCenterScreenName.EXPANDED_VIEW, {
      at: ["root", "tabs"],
      load: () => import("./message/MessageCenterExpandedViewScreen"),
      header: headerOf("MessageDetails"),
    });
    register.atSignIn(async () => {
      // Kept here besides handing over its sign-in handler, so that later app states reach the
      // same module.
      polling = await import("./unreadPolling");
      return polling.handleSignIn;
    });
  },

  appStateHandler(state: AppState) {
    logger.reportState(ReportedState.APP_STATE, state);
    // Before the first sign-in has loaded the polling, a state is only reported.
    void polling?.handleAppState(state);
  },
};
