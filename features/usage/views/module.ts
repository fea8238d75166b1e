/*
 * Registers the two usage screens and the activity card when init runs. Their code is named
 * through import(), so it loads when the given function is called and not together with this
 * module.
 */
import { ACTIVITY_DATA_USAGE_CARD, DataUsageScreenName } from "@quarvel/features/usage/names";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { lazyComponent, register } from "@quarvel/frame/register";

/**
 * Made once outside the builder, so all header options share one background.
 */
const Ground = flatBackground("FLOATING_CARD", {});

/** The titles come with the server's labels: each screen sets its own. */
const dataUsageScreenOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerTransparent: true,
  headerBackground: Ground,
  headerRightShown: false,
  headerBackButtonOptions: { labelVisible: false },
});

/**
 * Both screens sit in the tabs under a transparent header, hence the request to add the header's
 * height as padding.
 */
const inTabs = {
  at: "tabs",
  header: dataUsageScreenOptionsBuilder,
  initialParams: { addHeaderHeightPadding: true },
} as const;

export default {
  init() {
    register.screen(DataUsageScreenName.LANDER, {
      ...inTabs,
      load: () => import("./lander/DataUsageLanderScreen"),
    });
    register.screen(DataUsageScreenName.ACCOUNT_USAGE_LANDER_PAGE, {
      ...inTabs,
      load: () => import("./account/AccountUsageLanderPage"),
    });
    // The placeholder is a named export, so it has to be picked out of the loaded file.
    register.skeletonCard(
      ACTIVITY_DATA_USAGE_CARD,
      () => import("./activity-card/DataUsageActivityLanderCard"),
      lazyComponent<object>(() =>
        import("./activity-card/UsageCardPlaceholder").then((file) => file.UsageCardPlaceholder),
      ),
    );
  },
};
