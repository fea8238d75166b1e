/*
 * Merges what a feature sets for its header button with what a screen asks of it, the screen
 * winning. Plain options and styles are merged apart, since styles need the theme's colors and are
 * joined at a deeper level.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import type {
  HeaderButtonOptions,
  HeaderButtonStyles,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/registry";
import type { ThemePalette } from "@quarvel/ui/theme";
import type { ComponentType, ReactNode } from "react";

interface HeaderButtonAnalytics {
  headerAnalyticsKey: string;
}

interface HeaderButtonDefaults {
  Icon?: ComponentType<{ color?: string; width?: number; height?: number }>;
  pressHandler?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  hideButton?: boolean;
  analyticsProps?: HeaderButtonAnalytics;
  headerButtonKey?: HeaderButtonsMap;
  style?: HeaderButtonStyles;
  /** Drawn before the icon. */
  children?: ReactNode;
  /** Takes the place of the header's own link click. */
  customSendAnalytics?: (analytics?: HeaderButtonAnalytics) => void;
}

export interface BaseHeaderButtonProps {
  /** What the feature's button is by itself. */
  defaultOptions?: HeaderButtonDefaults;
  /** What the screen wants of it; this wins. */
  options?: HeaderButtonOptions & Partial<HeaderButtonDefaults>;
}

export function getMergedOptions({ defaultOptions, options }: BaseHeaderButtonProps) {
  // Undefined values are dropped first, or they would wipe out defaults: hideButton true stays
  // true under undefined, but gives way to false.
  const given = Object.entries(options ?? {}).filter(([, value]) => value !== undefined);
  return { ...defaultOptions, ...Object.fromEntries(given) } as HeaderButtonDefaults & HeaderButtonOptions;
}

export const getMergedStylesBuilder =
  ({ defaultOptions, options }: BaseHeaderButtonProps) =>
  (colors: ThemePalette): HeaderButtonStyles => {
    // Merging goes property by property: a screen's container of width 30 over a default of 44 by
    // 44 gives 30 by 44. Without a styleBuilder the defaults stand.
    const screen = options?.styleBuilder?.(colors);
    return {
      container: { ...defaultOptions?.style?.container, ...screen?.container },
      icon: { ...defaultOptions?.style?.icon, ...screen?.icon },
    };
  };

export const generateHeaderButtonTestID = (name: string) => getGeneratedTestID("header_button", name);
