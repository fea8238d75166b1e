import { getTextStyle } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { getShadowProps } from "./donutShadow";
import { type DonutDatum, normalizeAngle } from "./useDonutGraph";

export type DonutSliceLabelArguments = {
  datum?: DonutDatum;
  startAngle: number;
  endAngle: number;
  /** From the ring's middle to the middle line of its slices. */
  radius: number;
  origin: { x: number; y: number };
};

/** Vector texts cannot be measured before they are drawn; this is the typeface's average. */
const LETTER_WIDTH = 0.58;
const PADDING = Space.xs;

/** A pill on the middle of its slice; a slice without words and icon has none. */
export function useDonutSliceLabel({
  datum,
  startAngle,
  endAngle,
  radius,
  origin,
}: DonutSliceLabelArguments) {
  const [surface, text, icon] = useColors("uiContainersNested", "textBody", "iconNeutral");
  const labelText = datum?.label ?? "";
  if (!datum || (!labelText && !datum.icon)) return undefined;

  const { styleName, iconSize = Space.md, iconTextGap = Space._2Xs, ...look } = datum.labelProps ?? {};
  const { fontSize, lineHeight, fontWeight, fontFamily } = getTextStyle(styleName);
  const textWidth = labelText.length * fontSize * LETTER_WIDTH;
  const iconWidth = datum.icon ? iconSize + (labelText ? iconTextGap : 0) : 0;
  const width = iconWidth + textWidth + 2 * PADDING;
  const height = Math.max(lineHeight, iconSize) + PADDING;

  const angle = normalizeAngle((startAngle + endAngle) / 2);
  return {
    containerOrigin: {
      x: origin.x + Math.sin(angle) * radius - width / 2,
      y: origin.y - Math.cos(angle) * radius - height / 2,
    },
    pillRectProps: { x: 0, y: 0, width, height, rx: height / 2, fill: look.backgroundColor ?? surface },
    iconProps: datum.icon
      ? {
          name: datum.icon,
          x: PADDING,
          y: (height - iconSize) / 2,
          width: iconSize,
          height: iconSize,
          color: look.iconColor ?? icon,
        }
      : undefined,
    svgTextProps: {
      x: PADDING + iconWidth + textWidth / 2,
      // Capitals and figures are some seven tenths of the font size high.
      y: height / 2 + fontSize * 0.35,
      fontSize,
      fontWeight,
      fontFamily,
      fill: look.textColor ?? text,
    },
    labelText,
    shadowProps: getShadowProps(look.shadow),
  };
}
