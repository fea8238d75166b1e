/*
 * Chooses the icon, text style and icon margin of the entry card's status line from two flags and
 * the font scale. The styles come in as an argument, so the choice itself uses no hook and can run
 * inside the card's memo.
 */
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/core/utils/pure";
import { TextIcons } from "@quarvel/frame/pages/card-factory/names";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { FontSize, getStylesWithColorsHook, LineHeight, Spacing } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import type { TextStyle, ViewStyle } from "react-native";

interface DescriptionLook {
  descriptionIcon: ReactElement;
  descriptionStyle: TextStyle;
  descriptionIconStyle?: ViewStyle;
}

type DescriptionStyles = ReturnType<typeof useDescriptionStyles>;

/**
 * The record type demands an icon for every key of the text icons, so a new key without one fails
 * to compile.
 */
const ICONS: Record<keyof typeof TextIcons, ReactElement> = {
  SHIELD: <MyQuarvelIcons.CheckShieldSM size={16} colorKey="iconSuccess" />,
  LOCKER: <MyQuarvelIcons.Lock size={16} colorKey="iconNeutral" />,
  WARNING: <MyQuarvelIcons.ExclamationTriangleFilled size={16} colorKey="iconWarning" />,
};

/** How the entry card's status line looks. Full protection says more than a locked account. */
export function descriptionLookOf(
  isFullyProtected: boolean,
  isLocked: boolean,
  styles: DescriptionStyles,
  fontScale: number,
): DescriptionLook {
  // Moves the icon down beside enlarged text: below the largest font scale the usual margin holds,
  // and from that scale on both looks that use it get the same larger one.
  const marginTop = (usual: number) => ({
    marginTop: fontScale >= MAX_FONT_SIZE_MULTIPLIER ? Spacing.S : usual,
  });
  if (isFullyProtected) {
    return {
      descriptionIcon: ICONS[TextIcons.SHIELD],
      descriptionStyle: styles.protected,
      descriptionIconStyle: marginTop(Spacing["3XS"]),
    };
  }
  // Reached only without full protection. This look sets no icon style, so the font scale does not
  // change it.
  if (isLocked) return { descriptionIcon: ICONS[TextIcons.LOCKER], descriptionStyle: styles.locked };
  return {
    descriptionIcon: ICONS[TextIcons.WARNING],
    descriptionStyle: styles.descriptionRegular,
    descriptionIconStyle: marginTop(Spacing["2XS"]),
  };
}

export const useDescriptionStyles = getStylesWithColorsHook((colors) => ({
  protected: { color: colors.GREEN, fontSize: FontSize.S },
  locked: { fontSize: FontSize.S, lineHeight: LineHeight.S },
  descriptionRegular: { color: colors.MEDIUM_EMPHASIS, fontSize: FontSize.S, lineHeight: LineHeight.S },
}));
