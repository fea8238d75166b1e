/*
 * Hooks the network map into the app through init: a home card, a root screen and the link that
 * leads to it. Card and screen come through dynamic imports, so their code loads when the loader
 * is called. The login state is read each time the action is triggered, not once at registration,
 * so it follows a later login or logout.
 */
import { DynamicHomeCards } from "@quarvel/core/enums";
import { NativeUrl } from "@quarvel/core/types";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { NativeRouterService } from "@quarvel/frame/navigation/native-router";
import { DefaultWidgetSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { createElement } from "react";
import { NetworkMapScreenName } from "./names";

/**
 * Given to the skeleton that stands in for the card.
 */
const CARD_HEIGHT = 334;

/** The map's services need a session. */
const leaveGuestsOnSite = () => ({
  navigateToOriginalWebUrl: loginModule.currentLoginState === LoginState.LOGGED_OUT,
});

export const NetworkMapModule = {
  init() {
    register.skeletonCard(
      DynamicHomeCards.NETWORK_MAP_CARD,
      () => import("./NetworkMapCard"),
      () => createElement(DefaultWidgetSkeleton, { height: CARD_HEIGHT }),
    );
    register.screen(NetworkMapScreenName.NETWORK_MAP, {
      at: "root",
      load: () => import("./map/NetworkMapScreen"),
      header: () => ({ headerShown: false, shouldReplaceHeader: true }),
    });
    register.screenLink(NativeUrl.NETWORK_MAP, NetworkMapScreenName.NETWORK_MAP);
    NativeRouterService.registerAction({ triggerAction: leaveGuestsOnSite }, ["networkMapForCustomers"]);
  },
};
