/*
 * Registers the pause widget as the home page's profiles card, with a skeleton as its placeholder.
 * The widget is handed over as a function that imports it, so loading this module doesn't load the
 * widget.
 */
import { DynamicHomeCards } from "@quarvel/core/enums";
import { DefaultWidgetSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { BackgroundShimmerEffectHeight } from "@quarvel/ui/library/shimmer";
import { createElement } from "react";

const Placeholder = () => createElement(DefaultWidgetSkeleton, { height: BackgroundShimmerEffectHeight.XL });

export const ProfileDevicePauseModule = {
  init() {
    register.skeletonCard(
      DynamicHomeCards.PROFILES_WIDGET,
      () => import("./ProfileDevicePauseWidget"),
      Placeholder,
    );
  },
};
