/*
 * Defines the chevron and close icons and collects them in one record, from which other modules
 * take the components. Those with a disc or a fixed test ID are composed by hand; the plain ones
 * come from a glyph with a canvas or a paint rule.
 */
import { glyphIcon as icon, svgIcon } from "@quarvel/ui/icons/frame";
import { GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { Circle } from "react-native-svg";
import { chevrons as c } from "./chevrons.generated";

/**
 * The place [8, 8, 24] centres the chevron on the disc: 8 + 24 + 8 = 40. The disc follows the
 * palette, the chevron the caller's colour.
 */
const CustomBackChevron = svgIcon((props) => (
  <Picture canvas={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill={useColors("WHITE")} />
    <GlyphShapes glyph={c.caretLeft} place={[8, 8, 24]} color={props.color} />
  </Picture>
));

/**
 * `testID` stands after the spread, so a caller can't replace it. The chevron's colour comes from
 * the palette, not from `color`.
 */
const ChevronRightCircleFilled = svgIcon((props) => (
  <Picture canvas={32} {...props} testID="ChevronRightCircleFilled">
    <GlyphShapes glyph={c.caretRight} place={placeOn(32)} color={useColors("HIGH_EMPHASIS_REV")} />
  </Picture>
));

/** A disc with a cross in a colour of its own; the two never melt into one. */
const CloseCircleFilled = svgIcon((props) => {
  const [white, highEmphasis] = useColors("WHITE", "HIGH_EMPHASIS");
  // `||` rather than `??`, so that an empty colour also becomes white.
  const disc = props.color || white;
  // A caller's `fill` wins. Otherwise a HIGH_EMPHASIS disc gets a white cross, and another disc,
  // such as "#123456", a HIGH_EMPHASIS one.
  const cross = props.fill ?? (disc === highEmphasis ? white : highEmphasis);
  // The circle has to be drawn first: it lies under the glyph and shows through where the cross is
  // cut out.
  return (
    <Picture canvas={24} {...props}>
      <Circle cx={12} cy={12} r={8} fill={cross} />
      <GlyphShapes glyph={c.xCircleFill} place={placeOn(24)} color={disc} />
    </Picture>
  );
});

/** The icons that the registry holds under their names. */
export const registryEntries = {
  ChevronRightCircleFilled,
  CloseCircleFilled,
  CustomBackChevron,
  ChevronRight24: icon(c.caretRightTall, { canvas: 24, paint: "fillElseColor" }),
  ChevronRightFilled: icon(c.caretRightBold, { canvas: 16, paint: "fillElseColor" }),
  CloseCircle: icon(c.x, { canvas: 24 }),
  CustomChevronLeft: icon(c.caretLeft, { canvas: 24 }),
  CustomChevronRight: icon(c.caretRight, { paint: "fillElseColor" }),
};
