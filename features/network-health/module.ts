/*
 * Registers the feature with the app: its page, its home cards and a listener that starts at
 * sign-in. Page, cards and listener are given as functions with dynamic imports, so their code is
 * loaded when the registry calls them and not when init runs.
 */
import { DynamicHomeCards } from "@quarvel/core/enums";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { DefaultWidgetSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { BackgroundShimmerEffectHeight } from "@quarvel/ui/library/shimmer";
import { createElement } from "react";
import { NETWORK_HEALTH_PAGE, NetworkHealthCards } from "./names";

const Placeholder = () => createElement(DefaultWidgetSkeleton, { height: BackgroundShimmerEffectHeight.XL });

/** The title is one of the server's labels: the page sets it. */
const networkHealthPageOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerShadowVisible: false,
  headerRightShown: false,
});

/**
 * One loader for both registrations of the quick test below, which take different exports of the
 * same module.
 */
const quickTest = () => import("./quick-test/QuickSpeedTestWidget");

export const NetworkHealthModule = {
  init() {
    // Resolves to the function itself and does not call it; starting it is left to the registry.
    register.atSignIn(() => import("./quickTest").then((file) => file.keepQuickResults));
    register.screen(NETWORK_HEALTH_PAGE, {
      at: "tabs",
      load: () => import("./NetworkHealthPage"),
      header: networkHealthPageOptionsBuilder,
    });
    register.skeletonCard(
      DynamicHomeCards.NETWORK_HEALTH_WIDGET,
      () => import("./widget/NetworkHealthWrapperWidget"),
      Placeholder,
    );
    // The page builder gets the named component, which takes its fields directly as props; the
    // skeleton card gets the default export, which unwraps them from data.
    register.pageBuilderCard(DynamicHomeCards.QUICK_SPEED_TEST_WIDGET, () =>
      quickTest().then((file) => file.QuickSpeedTestBuilderCard),
    );
    register.skeletonCard(DynamicHomeCards.QUICK_SPEED_TEST_WIDGET, quickTest, Placeholder);
    register.skeletonCard(
      NetworkHealthCards.RECOMMENDATIONS,
      () => import("./cards/NetworkHealthRecommendationsCard"),
    );
    register.skeletonCard(NetworkHealthCards.GUARANTEE, () => import("./cards/QuarvelGuaranteeCard"));
  },
};
