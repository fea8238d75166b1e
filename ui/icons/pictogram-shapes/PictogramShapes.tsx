import { type Glyph, GlyphShapes, type Later, type Place, useArrived } from "@quarvel/ui/icons/picture";
import type { ColorValue } from "react-native";

/** A thin outline over a soft area; one detail may tell what the thing does. */
export type PictogramLayers = { readonly tone?: string; readonly line: Glyph; readonly accent?: Glyph };

export type PictogramShape = PictogramLayers | Later<PictogramLayers>;

type PictogramShapesProps = {
  shape: PictogramShape;
  place: Place;
  color?: ColorValue;
  toneColor: ColorValue;
  toneOpacity?: number;
  /** Without it the detail has the outline's colour. */
  accentColor?: ColorValue;
};

export function PictogramShapes(props: PictogramShapesProps) {
  const { place, color, toneColor, toneOpacity, accentColor = color } = props;
  const shape = useArrived<PictogramLayers>(props.shape);
  if (!shape) return null;
  return (
    <>
      {shape.tone && <GlyphShapes glyph={shape.tone} place={place} color={toneColor} opacity={toneOpacity} />}
      <GlyphShapes glyph={shape.line} place={place} color={color} lineWidth={8} />
      {shape.accent && <GlyphShapes glyph={shape.accent} place={place} color={accentColor} lineWidth={8} />}
    </>
  );
}
