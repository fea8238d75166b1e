/*
 * Gives layouts a fixed set of questions about the app and the device, each answered by running
 * one of the app's own hooks. An entry takes a single record of arguments and hands on what it
 * needs of it. The entries are React hooks themselves, so a node has to run them in the same order
 * at every draw. The satisfies check ties the keys to LayoutHook: a name added on one side alone
 * does not compile.
 */
import { deviceConfig } from "@quarvel/core/config";
import { type FlagName, useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useBackHandler, usePlatform } from "@quarvel/core/utils/hooks";
import { getFilteredDataByKeys } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import type { LayoutHook } from "@quarvel/frame/pages/server-driven-ui/format";
import { useWindowSize } from "@quarvel/platform/appearance";
import { type ThemeColorKey, useColors, useIsDarkMode } from "@quarvel/ui/theme";
import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";
import type { LayoutFunction } from "./layoutFunctions";

/** What a layout can ask about the app and the device. Cards also stand outside of every navigator. */
export const preDefinedHooksMap = new Map<string, LayoutFunction>(
  Object.entries({
    useLoginState: () => loginModule.useLoginState(),
    useIsFocused: useIsScreenFocused,
    useIsDarkMode: () => useIsDarkMode(),
    usePlatform: ({ platformOS }: { platformOS: "android" | "ios" | "web" }) => usePlatform(platformOS),
    useFeatureFlagEnabled: ({ flagName }: { flagName: FlagName }) => useFeatureFlagEnabled(flagName),
    useWindowDimensions: () => useWindowSize(),
    useBackHandler({ callback }: { callback?: () => unknown }) {
      useBackHandler(() => {
        callback?.();
        // Only the presence of a callback counts: one that returns false still makes the answer
        // true.
        return Boolean(callback);
      });
    },
    useColors({ colorKeys }: { colorKeys?: ThemeColorKey[] }) {
      const colors = useColors();
      return colorKeys ? getFilteredDataByKeys(colors, colorKeys) : colors;
    },
    useScreenReaderEnabled: () => deviceConfig.useScreenReaderEnabled(),
    // The context is undefined outside of a tab navigator, where the library's own hook would
    // throw; here the height is 0.
    useBottomTabBarHeight: () => useContext(BottomTabBarHeightContext) ?? 0,
  } satisfies Record<LayoutHook, LayoutFunction>),
);

function useIsScreenFocused(): boolean {
  // Without a navigator this is undefined: nothing is subscribed and the card counts as focused.
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const leave = [navigation?.addListener("focus", onChange), navigation?.addListener("blur", onChange)];
      return () => {
        for (const off of leave) off?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
}
