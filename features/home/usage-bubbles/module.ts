/*
 * Registers the usage widget as a home card with a skeleton of fixed height. The widget comes
 * through a dynamic import inside a function, so registering does not itself load its code.
 */
import { DynamicHomeCards } from "@quarvel/core/enums";
import { DefaultWidgetSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { BackgroundShimmerEffectHeight } from "@quarvel/ui/library/shimmer";
import { createElement } from "react";

const Placeholder = () => createElement(DefaultWidgetSkeleton, { height: BackgroundShimmerEffectHeight.XL });

export default {
  init() {
    register.skeletonCard(
      DynamicHomeCards.WLS_DATA_USAGE_WIDGET,
      () => import("./WirelessDataUsageWidget"),
      Placeholder,
    );
  },
};
