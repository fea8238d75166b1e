export { type Glyph, GlyphShapes, matrixOf, type Place, placeOn } from "./Glyph";
export { type GlyphRules, glyphDrawing } from "./glyphDrawing";
export { getIconByName, iconTable } from "./iconByName";
export { type Later, useArrived, withLater } from "./later";
export { type IconProps, type Length, Picture, type Size } from "./Picture";
export { glyphDocument, SvgText } from "./SvgText";
export { createSvgIcon, type Drawing, type IconComponent } from "./wrapper";
