import { matrixOf, Picture, placeOn, type Size } from "@quarvel/ui/icons/picture";
import type { ReactElement } from "react";
import { AnimatedPath } from "./AnimatedPath";

/** What a tab drawing's shape is painted with: a plain colour, or one that follows the tab's focus. */
export type TabFill = { fill?: string; fillOpacity?: number };

/** Draws the idle shape; the solid one that a focused tab shows comes over it when it has a fill of its own. */
export type TabDrawing = (idle: TabFill, focused?: TabFill) => ReactElement;

type TabShapeProps = { path: string; canvas: Size; fill: TabFill };

export const TabShape = ({ path, canvas, fill }: TabShapeProps) => (
  <AnimatedPath
    d={path}
    transform={matrixOf(placeOn(canvas))}
    fill={fill.fill}
    fillOpacity={fill.fillOpacity}
    animatedProps={fill.fill ? undefined : fill}
  />
);

/** Tabs draw their icons 24 by 24 whatever the canvas. */
export function tabDrawing(canvas: number, outline: string, solid = outline): TabDrawing {
  return (idle, focused) => (
    <Picture canvas={canvas} defaultSize={24}>
      <TabShape path={outline} canvas={canvas} fill={idle} />
      {focused && <TabShape path={solid} canvas={canvas} fill={focused} />}
    </Picture>
  );
}
