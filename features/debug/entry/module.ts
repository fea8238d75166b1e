import { appConfig } from "@quarvel/core/config";
import { DEBUG_STACK_NAME, navigateToDebugRuntime } from "@quarvel/features/debug/navigation";
import { registerSignInDebugTools } from "@quarvel/frame/login/screens";
import { registerHeaderParts } from "@quarvel/frame/navigation/headers/registry";
import { lazyComponent, register } from "@quarvel/frame/register";
import { createElement } from "react";

const Cookies = lazyComponent<object>(() =>
  import("@quarvel/features/debug/cookies").then((room) => room.CookiesOverlay),
);

/** Fetches the overlay's code for testers who have switched it on. */
const CookiesOverlay = () => (appConfig.useShowCookiesOverlay() ? createElement(Cookies) : null);

export default {
  /** The last module: what it draws over the screens lies over all else. Store builds have none of it. */
  init() {
    if (appConfig.isStoreBuild) return;
    register.screen(DEBUG_STACK_NAME, {
      at: "root",
      load: () => import("./DebugNavigator").then((file) => file.DebugNavigator),
      header: () => ({ headerShown: false, shouldReplaceHeader: true }),
    });
    registerHeaderParts({ openDebugRuntime: navigateToDebugRuntime });
    registerSignInDebugTools(
      lazyComponent<object>(() =>
        import("@quarvel/features/debug/preview").then((room) => room.DebugPreview),
      ),
    );
    register.overlay(async () => ({ default: CookiesOverlay }));
  },
};
