import { DynamicHomeCards } from "@quarvel/core/enums";
import { NativeUrl } from "@quarvel/core/types";
import { DefaultWidgetSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { createElement } from "react";
import { NetworkMapScreenName } from "./names";

const CARD_HEIGHT = 334;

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
  },
};
