/*
 * Builds the navigation options of two screens. The assistant gets its own ribbon header and a
 * card that rises from below over a transparent ground, while the threads get a titled header with
 * few controls.
 */
import { VOZIDI_HEADER_TITLE } from "@quarvel/features/assistant/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { RibbonAppHeader } from "@quarvel/frame/navigation/headers/ribbon";
import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { Ease, Motion } from "@quarvel/ui/design-system/tokens";
import type { StackCardStyleInterpolator } from "@react-navigation/stack";
import { createElement } from "react";
import { Easing } from "react-native";
import { title } from "./titles";

/**
 * The import inside the function keeps the header buttons out of this module's static imports.
 * Both components come from the same module, which is evaluated once.
 */
const CloseVozidi = lazyComponent(() => import("./shell/headerButtons").then((file) => file.CloseVozidi));
const MoreIcon = lazyComponent(() => import("./shell/headerButtons").then((file) => file.MoreIcon));

const TRANSITION = {
  animation: "timing",
  config: { duration: Motion.dur1000, easing: Easing.bezier(...Ease.easeSupportive) },
} as const;

/**
 * Progress 0 is a whole screen height below and 1 is in place. On a screen 800 high, progress 0.3
 * gives an offset of 560 and an opacity of 0.4. Closing runs the progress backwards, so the card
 * sinks the way it came.
 */
const risingFromBelow: StackCardStyleInterpolator = ({ current: { progress }, layouts }) => {
  const follow = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange, extrapolate: "clamp" });
  return {
    cardStyle: {
      opacity: follow([0, 0.3, 1], [0, 0.4, 1]),
      transform: [{ translateY: follow([0, 1], [layouts.screen.height, 0]) }],
    },
    overlayStyle: { backgroundColor: "transparent" },
  };
};

/**
 * The buttons are functions, so their elements are created when the header asks for them.
 */
const RIBBON = {
  title: VOZIDI_HEADER_TITLE,
  headerLeft: () => createElement(CloseVozidi),
  headerRight: () => createElement(MoreIcon),
};

export const vozidiOptionsBuilder = (): HeaderOptions => ({
  presentation: "card",
  headerShown: true,
  headerTransparent: true,
  // The assistant wears the ribbon in every generation of the app.
  header: () => createElement(RibbonAppHeader, RIBBON),
  // A swipe would pass by the question whether to end a chat with an agent.
  gestureEnabled: false,
  transitionSpec: { open: TRANSITION, close: TRANSITION },
  cardStyle: { backgroundColor: "transparent" },
  cardStyleInterpolator: risingFromBelow,
});

/**
 * The title is looked up when the options are built, not when the module loads.
 */
export const threadsOptionsBuilder = (): HeaderOptions => ({
  title: title("assistantTitles.threads"),
  headerShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});
