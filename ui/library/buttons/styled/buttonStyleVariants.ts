/*
 * Builds the table in which ButtonWithStyle looks up a variant by name. Each role supplies two
 * sets of colours, look turns them into styles for the size, and the builders derive the layouts
 * from that base. The result depends on nothing but the palette and the size, so it can be kept
 * until one of them changes.
 */
import { BorderRadius, BorderWidth, type Palette, Space } from "@quarvel/ui/design-system/tokens";
import { type ThemePalette, textStyles } from "@quarvel/ui/theme";
import type { ViewStyle } from "react-native";
import {
  type ButtonStyleVariant,
  buildIconSolo,
  buildIconSoloFW,
  buildSpinner,
  buildTextFW,
  buildTextWithIcon,
  buildTextWithIconFW,
} from "./builders";
import { type ButtonSize, bySize } from "./buttonSize";

/** The colours of the older theme beside those of the design system, whose buttons these have to match. */
type ButtonPalette = ThemePalette & Palette;

/**
 * Without a ground the button is transparent, without a frame it has no border; content colours
 * label and icon alike.
 */
type RoleColors = { ground?: string; frame?: string; content: string };

/**
 * The satisfies check demands both states of every role yet keeps the exact keys, from which Role
 * and the variant names are derived.
 */
const roles = (colors: ButtonPalette) =>
  ({
    Primary: {
      enabled: { ground: colors.uiButtonsPrimaryBg, content: colors.iconInverseNeutral },
      disabled: { ground: colors.grays600, content: colors.iconInverseNeutral },
    },
    Secondary: {
      enabled: { frame: colors.uiButtonsPrimaryBg, content: colors.uiButtonsPrimaryBg },
      disabled: { frame: colors.grays600, content: colors.grays600 },
    },
    Link: { enabled: { content: colors.textLink }, disabled: { content: colors.grays600 } },
    Utility: {
      enabled: { ground: colors.UTILITY_BLUE, content: colors.uiButtonsPrimaryBg },
      disabled: { ground: colors.GRAY_200, content: colors.grays600 },
    },
    OnBlue: {
      enabled: { ground: colors.ALWAYS_WHITE, content: colors.ALWAYS_COBALT },
      disabled: { ground: colors.ALWAYS_TRANSP_WHITE_60, content: colors.ALWAYS_COBALT },
    },
    PrimaryTag: {
      enabled: { ground: colors.surfaceActive, content: colors.textInverseHeading },
      disabled: { ground: colors.grays600, content: colors.textInverseHeading },
    },
    SecondaryTag: {
      enabled: { frame: colors.surfaceActive, content: colors.textHeading },
      disabled: { frame: colors.grays600, content: colors.grays600 },
    },
  }) satisfies Record<string, { enabled: RoleColors; disabled: RoleColors }>;

type Role = keyof ReturnType<typeof roles>;

function look({ ground = "transparent", frame, content }: RoleColors, size: ButtonSize | undefined) {
  // The border is taken off the padding on each side, so framed and plain buttons come out equally
  // large: a padding of 12 with a border of 1 would become 11.
  const borderWidth = frame ? BorderWidth.md : BorderWidth.none;
  // The height is a minimum, so large letters can still make the button grow.
  const containerStyle: ViewStyle = {
    minHeight: bySize(size, { small: 36, medium: 48, large: 56 }),
    paddingVertical: bySize(size, { small: Space._2Xs, medium: Space.sm, large: Space.md }) - borderWidth,
    paddingHorizontal: bySize(size, { small: Space.md, medium: Space.lg, large: Space.lg }) - borderWidth,
    borderRadius: BorderRadius.full,
    backgroundColor: ground,
    borderColor: frame,
    borderWidth,
  };
  // The colour follows the label style in the spread, so the role decides it whatever the text
  // style holds.
  return {
    containerStyle,
    textStyle: { ...bySize(size, LABELS), color: content },
    childrenProps: { size: 24, color: content },
  };
}

/**
 * Medium and large share their letters and differ in height and padding. Look may use this
 * constant although it stands below, as it first runs after the module has loaded.
 */
const LABELS = {
  small: textStyles.bodySmMedium,
  medium: textStyles.bodyMedium,
  large: textStyles.bodyMedium,
};

/** The icon takes the label's colour: blue would vanish on a blue ground. */
const readable = (variant: ButtonStyleVariant, base: ButtonStyleVariant): ButtonStyleVariant => ({
  ...variant,
  childrenProps: { ...variant.childrenProps, color: base.childrenProps?.color },
  disabled: {
    ...variant.disabled,
    childrenProps: { ...variant.disabled?.childrenProps, color: base.disabled?.childrenProps?.color },
  },
});

/** Room for the spinner above and below, the width of the page. */
function buildSpinnerFW(base: ButtonStyleVariant, size?: ButtonSize): ButtonStyleVariant {
  // Of what buildSpinner adds only the vertical padding is to stay: "auto" undoes the fixed width,
  // and buildTextFW then sets the side padding.
  const { containerStyle, disabled } = buildSpinner(base, size);
  // The text style comes from the base, because buildSpinner drops it and ButtonWithStyle takes
  // the spinner's colour from there.
  return buildTextFW({
    ...base,
    containerStyle: { ...containerStyle, width: "auto" },
    disabled: { ...base.disabled, containerStyle: { ...disabled?.containerStyle, width: "auto" } },
  });
}

type Layout = "" | "FW" | "Icon" | "IconFW" | "Solo" | "SoloFW" | "SpinnerFW";

/**
 * Seven roles in seven layouts make 49 names, such as btnDefUtilitySpinnerFW.
 */
export type ButtonVariantName = `btnDef${Role}${Layout}`;

/** Every look of a button by its name: "btnDef", what the button is for, and how it is laid out. */
export function getButtonStyleVariants(
  colors: ButtonPalette,
  size?: ButtonSize,
): Record<ButtonVariantName, ButtonStyleVariant> {
  const variants = Object.entries(roles(colors)).flatMap(([role, { enabled, disabled }]) => {
    const base: ButtonStyleVariant = { ...look(enabled, size), disabled: look(disabled, size) };
    // Typed as a full record, so a new Layout does not compile until it is built here.
    const layouts: Record<Layout, ButtonStyleVariant> = {
      "": base,
      FW: buildTextFW(base),
      Icon: readable(buildTextWithIcon(colors, base), base),
      IconFW: readable(buildTextWithIconFW(colors, base, size), base),
      Solo: buildIconSolo(base, size),
      SoloFW: buildIconSoloFW(base),
      SpinnerFW: buildSpinnerFW(base, size),
    };
    return Object.entries(layouts).map(([layout, variant]) => [`btnDef${role}${layout}`, variant]);
  });
  // The compiler does not match these joined names against ButtonVariantName, so the template
  // above must keep to the same order. The result is a plain object that also answers to inherited
  // names, which is why ButtonWithStyle checks with hasOwn first.
  return Object.fromEntries(variants);
}
