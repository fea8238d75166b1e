/*
 * Turns two glyphs into coloured SVG documents and wraps each in a component. Phone takes a theme
 * key and leaves the colouring to KeyedSvgText, while KindrelIcon needs a ready colour and renders
 * its document through SvgText.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { KeyedSvgText } from "@quarvel/ui/icons/frame";
import { glyphDocument, type Length, SvgText } from "@quarvel/ui/icons/picture";
import type { ThemeColorKey } from "@quarvel/ui/theme";
import type { ComponentProps } from "react";
import { outlineB as o } from "./outlineB.generated";

export const phoneXml = (color: string) => glyphDocument(o.phone, color, { canvas: 32 });

/**
 * The document is barred from the props because Phone sets it, and colorKey is added back as
 * optional because Phone has a default for it.
 */
type PhoneProps = Omit<ComponentProps<typeof KeyedSvgText>, "document" | "colorKey"> & {
  colorKey?: ThemeColorKey;
  size?: Length;
};

/**
 * A size of 20 alone gives 20 by 20, and an explicit width or height wins over it. The remaining
 * props are spread last, so a caller's testID replaces the default.
 */
export const Phone = ({ size, width = size, height = size, colorKey = "BLUE", ...root }: PhoneProps) => (
  <KeyedSvgText
    testID="PhoneTestId"
    document={phoneXml}
    colorKey={colorKey}
    width={width}
    height={height}
    {...root}
  />
);

export const iconData = (color: string) =>
  glyphDocument(o.ribbonDollar, color, { canvas: [15, 22], hasDeclaration: true });

const kindrelIconTestId = getGeneratedTestID("kindrel", "KindrelIcon");

type KindrelIconProps = { color: string; width?: Length; height?: Length };

export const KindrelIcon = ({ color, width, height }: KindrelIconProps) => (
  <SvgText
    xml={iconData(color)}
    width={width}
    height={height}
    testID={kindrelIconTestId}
    accessibilityLabel="Kindrel Discount Icon"
  />
);
