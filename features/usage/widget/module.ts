/*
 * Registers the carousel with a loader function, so its code isn't imported until that function is
 * called.
 */
import { HOME_USAGE_WIDGET } from "@quarvel/features/usage/names";
import { register } from "@quarvel/frame/register";
import { UsageWidgetPlaceholder } from "./UsageWidgetPlaceholder";

export const HomeUsageWidget = {
  init() {
    register.pageBuilderCard(HOME_USAGE_WIDGET, () => import("./HomeUsageCarousel"), UsageWidgetPlaceholder);
  },
};
