import type { ThemePalette } from "@quarvel/ui/theme";
import type { TextStyle, ViewStyle } from "react-native";

type BadgeLook = { container: ViewStyle; text: TextStyle };

/** A look for each thing that a badge can say; "badgeBorderNew" has a ring that only its container can draw. */
export function getBadgeVariants(colors: ThemePalette) {
  const filled = (backgroundColor: string, color = colors.WHITE): BadgeLook => ({
    container: { backgroundColor },
    text: { color },
  });
  const border = (borderColor: string, color = borderColor): BadgeLook => ({
    container: { backgroundColor: "transparent", borderWidth: 1.5, borderColor },
    text: { color },
  });
  return {
    badgeFilledNeutral: filled(colors.GRAY_600),
    badgeFilledSuccess: filled(colors.GREEN),
    badgeFilledWarning: filled(colors.ORANGE),
    badgeFilledError: filled(colors.RED),
    // The brand's blue stays by night, and so must the white on it.
    badgeFilledNew: filled(colors.ALWAYS_QUARVEL_BLUE, colors.ALWAYS_WHITE),
    badgeFilledNewPromo: filled(colors.ALWAYS_TRANSP_QUARVEL_BLUE_10, colors.BLUE),
    badgeBorderNeutral: border(colors.GRAY_600),
    badgeBorderSuccess: border(colors.GREEN),
    badgeBorderWarning: border(colors.ORANGE),
    badgeBorderError: border(colors.RED),
    badgeBorderNewPromo: border(colors.ALWAYS_TRANSP_QUARVEL_BLUE_10, colors.BLUE),
    badgeBorderNew: { container: {}, text: { color: colors.BLUE } },
  };
}

export type BadgeVariant = keyof ReturnType<typeof getBadgeVariants>;

/** Whoever names a look that does not exist gets the plain one. */
export const badgeLook = (colors: ThemePalette, variant: string): BadgeLook => {
  const variants = getBadgeVariants(colors);
  return Object.hasOwn(variants, variant) ? variants[variant as BadgeVariant] : variants.badgeFilledNeutral;
};
