/*
 * Registers three usage cards for the home page, each pairing a card name with an export of
 * `./widgets`. That module is imported only once a card's loader runs; one shared placeholder goes
 * with all three.
 */
import { DynamicHomeCards } from "@quarvel/core/enums";
import { DefaultWidgetSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { BackgroundShimmerEffectHeight } from "@quarvel/ui/library/shimmer";
import { createElement } from "react";

/**
 * The literal types let `file[widget]` compile.
 */
const WIDGETS = [
  [DynamicHomeCards.INTERNET_DATA_USAGE_WIDGET, "InternetDeviceUsageWidget"],
  [DynamicHomeCards.CONVERGED_DATA_USAGE_WIDGET, "ConvergedDataUsageWidget"],
  [DynamicHomeCards.CELLULAR_DATA_USAGE_WIDGET, "CellularDataUsageWidget"],
] as const;

const Placeholder = () =>
  createElement(DefaultWidgetSkeleton, { height: BackgroundShimmerEffectHeight["2XL"] });

export default {
  init() {
    for (const [name, widget] of WIDGETS)
      register.skeletonCard(name, () => import("./widgets").then((file) => file[widget]), Placeholder);
  },
};
