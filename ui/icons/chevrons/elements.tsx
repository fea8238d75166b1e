/*
 * Offers chevron and close marks as ready-made elements, beside a few small components. The
 * element makers turn positional arguments into properties for the registry's icons, which do the
 * drawing. Properties are spread in a deliberate order, since a later one replaces an earlier one
 * of the same name.
 */
import { GlyphShapes, type IconProps, type Length, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { Rect } from "react-native-svg";
import { chevrons as c } from "./chevrons.generated";
import { registryEntries } from "./icons";

const { CloseCircle, CustomChevronLeft, CustomChevronRight } = registryEntries;

type ActionChevronProps = { customFillColor?: string; customProps?: IconProps };

/**
 * Makes a component around one glyph, so its two uses differ only in the path. `customProps` go to
 * the Picture, while the glyph's colour comes from `customFillColor` or, when that is missing or
 * empty, from HIGH_EMPHASIS.
 */
function actionChevron(glyph: string) {
  return function ActionChevron({ customFillColor, customProps }: ActionChevronProps) {
    // Read even when a custom colour is given, because hooks have to run in the same order on each
    // render.
    const highEmphasis = useColors("HIGH_EMPHASIS");
    return (
      <Picture canvas={24} {...customProps}>
        <Rect width={24} height={24} fill="transparent" />
        <GlyphShapes glyph={glyph} place={placeOn(24)} color={customFillColor || highEmphasis} />
      </Picture>
    );
  };
}

export const ChevronActionButton = actionChevron(c.caretRight);
export const ChevronRightCircle = actionChevron(c.caretCircleRight);

type BoxSize = { width: Length; height: Length };

// These are called, not drawn, so they only return an element and leave the palette to it.

export const chevronRightIcon = (color?: string, size?: BoxSize): ReactElement => (
  <CustomChevronRight width={24} height={24} {...size} color={color} />
);

/**
 * No default size is needed here, as CustomChevronLeft is registered with a canvas of 24. The
 * entry for CustomChevronRight names no canvas, which is why its makers pass 24 by 24 themselves.
 */
export const chevronLeftIcon = (color?: string, size?: BoxSize): ReactElement => (
  <CustomChevronLeft {...size} color={color} />
);

/**
 * `props` is spread last, so a width, height or colour in it beats the `size` and `color`
 * arguments.
 */
export const customChevronRightIcon = (props?: IconProps, size?: BoxSize, color?: string): ReactElement => (
  <CustomChevronRight width={24} height={24} {...size} color={color} {...(props as object)} />
);

/** Also stands as a component without properties: the back arrow of headers. */
export const customChevronLeftIcon = (props?: IconProps, size?: BoxSize, color?: string): ReactElement => (
  <CustomChevronLeft {...size} color={color} {...(props as object)} />
);

export const CloseIcon = (props: Pick<IconProps, "size" | "color" | "style" | "testID">) => (
  <CloseCircle {...props} />
);

/** The sizes may be texts such as "7". */
export const closeIcon = (width: Length, height: Length): ReactElement => (
  <CloseCircle width={toNumber(width)} height={toNumber(height)} />
);

/**
 * The text "7" becomes the number 7, while "50%" is no number and stays as it is.
 */
const toNumber = (length: Length) => (Number.isNaN(Number(length)) ? length : Number(length));
