/*
 * Registers the account lander with the frame: the link that opens it, the profile button, the
 * screen and its two cards. The loaders are functions around dynamic imports, so nothing behind
 * them loads until the frame calls for it. The skeletons are imported outright instead, to be at
 * hand while a card's own code is still on its way.
 */
import { translate } from "@quarvel/core/tab-titles";
import { NativeUrl } from "@quarvel/core/types";
import {
  ACCOUNT_LANDER_BAN_IN_FOCUS_CARD,
  ACCOUNT_LANDER_WAL_CARD,
  AccountLanderScreens,
} from "@quarvel/features/account/names";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import { HeaderButtonsMap, type HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { lazyComponent, register } from "@quarvel/frame/register";
import { createElement } from "react";
import { AccountsSkeleton } from "./AccountsSkeleton";

/**
 * Made once, outside the header's options: a new lazy component for each header would be another
 * type to React, which would mount the buttons afresh.
 */
const RightButtons = lazyComponent<object>(() => import("./AccountLanderRightButtons"));

const accountLanderOptionsBuilder = (): HeaderOptions => ({
  title: translate("tabs.AccountLander"),
  headerShown: true,
  headerTransparent: true,
  headerBackButtonOptions: { labelVisible: false },
  headerBackground: flatBackground("FLOATING_CARD", {}),
  headerRight: () => createElement(RightButtons),
});

export const AccountLanderModule = {
  init() {
    // The promise yields the opener itself, not the result of calling it.
    register.nativeUrl(NativeUrl.ACCOUNT_LANDER, () =>
      import("@quarvel/features/account/links").then((links) => links.openAccountLander),
    );
    register.headerButton(HeaderButtonsMap.PROFILE, () => import("./ProfileButton"));
    register.screen(AccountLanderScreens.ACCOUNT_LANDER_STACK_SCREEN, {
      at: "root",
      load: () => import("./AccountLanderPage"),
      header: accountLanderOptionsBuilder,
      initialParams: { addHeaderHeightPadding: true },
    });
    register.skeletonCard(
      ACCOUNT_LANDER_BAN_IN_FOCUS_CARD,
      () => import("./AccountLanderBanInFocusCard"),
      AccountsSkeleton,
      { choosesLine: true },
    );
    register.skeletonCard(ACCOUNT_LANDER_WAL_CARD, () => import("./AccountLanderWalCard"), SlimCardSkeleton);
  },
};
